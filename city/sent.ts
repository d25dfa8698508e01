/** Servers send flags as numbers too. */
type Value<Read> = [Read] extends [boolean | undefined] ? Read | number : Read;

/** A record with the fields that the app reads. The real servers send more. */
export type Sent<Read> = { [Field in keyof Read]: Value<Read[Field]> } & { [more: string]: unknown };

/** The same, if the app declares how it reads the record: it may leave out fields, and send some in another form. */
export type Loose<Read extends { id: unknown }, Otherwise extends keyof Read = never> = Sent<
  Pick<Read, "id"> & Partial<Omit<Read, Otherwise>>
>;
