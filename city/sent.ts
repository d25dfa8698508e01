/** A record as the app reads it. The servers send more than that. */
export type Sent<Read> = Read & { [more: string]: unknown };
