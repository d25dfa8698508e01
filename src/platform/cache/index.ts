/** A browser manages its own cache. */
export async function clearCachedFiles() {}
