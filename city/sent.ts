/** A record with the fields that the app reads. The real servers send more. */
export type Sent<Read> = Read & { [more: string]: unknown };

/** The same, if the app declares how it reads the record: it may leave out fields, and send some in another form. */
export type Loose<Read extends { id: unknown }, Otherwise extends keyof Read = never> = Sent<
  Pick<Read, "id"> & Partial<Omit<Read, Otherwise>>
>;
