/** A record with the fields that the app reads. The real servers send more. */
export type Sent<Read> = Read & { [more: string]: unknown };
