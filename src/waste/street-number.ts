/**
 * What the phone fills in for a street is a whole address, which no list of streets knows: "Brzoskwiniowa 12/3, Morvik".
 * A name that begins with a number, as "3 Maja", stays as it is.
 */
export function splitAddress(typed: string) {
  const [line = ""] = typed.split(/[,\n]/);
  const [, street = line, house = "", apartment = ""] =
    /^(.*?\D)\s(\d{1,3}(?:\s?[a-z])?)(?:\s?(?:\/|m\.?)\s?(\d+[a-z]?))?$/i.exec(line.trim()) ?? [];
  return { street: street.trim(), house, apartment };
}
