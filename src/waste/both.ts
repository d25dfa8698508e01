interface Answer<Data> {
  data?: Data;
  alert?: string;
  refetch: () => unknown;
}

/** Two answers as one, for when neither is of use without the other. */
export const both = <One, Other>(one: Answer<One>, other: Answer<Other>) => ({
  data: one.data !== undefined && other.data !== undefined ? ([one.data, other.data] as const) : undefined,
  alert: [one, other].find(({ data, alert }) => data === undefined && alert)?.alert,
  refetch: () => {
    for (const { data, refetch } of [one, other]) if (data === undefined) refetch();
  },
});
