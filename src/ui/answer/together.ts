interface Answer<Data> {
  data?: Data;
  alert?: string;
  refetch: () => unknown;
}

/**
 * Several answers as one, for when none is of use without the others.
 *
 *     <Awaited answer={together(useKinds(), useSchedule(home))}>{([kinds, days]) => …}</Awaited>
 */
export function together<Data extends readonly unknown[]>(
  ...answers: { readonly [Index in keyof Data]: Answer<Data[Index]> }
): Answer<Data> {
  const missing = answers.filter(({ data }) => data === undefined);
  return {
    data: missing.length > 0 ? undefined : (answers.map(({ data }) => data) as readonly unknown[] as Data),
    alert: missing.find(({ alert }) => alert)?.alert,
    refetch() {
      for (const { refetch } of missing) refetch();
    },
  };
}
