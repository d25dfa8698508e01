/** A page's files are the browser's business. */
export async function clearCachedFiles() {}
