/** Whether an app on the phone can open the address. A browser opens web addresses only. */
export const canOpenLink = async (address: string) => /^https?:/.test(address);
