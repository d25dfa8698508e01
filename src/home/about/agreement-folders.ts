import type { AgreementEntry, AgreementFolder } from "@/services/agreements";

/** An entry, with the place by which it is found in every language. */
export interface ListedAgreement extends AgreementEntry {
  originalFolder: AgreementFolder;
  originalIndex: number;
}

export interface Folder {
  folder: AgreementFolder;
  /** An entry that was moved elsewhere leaves an empty place. */
  contents: (ListedAgreement | undefined)[];
}

const folders = ["application", "assistant", "plant_tree"] as const;

export const isFolder = (item: Folder | ListedAgreement): item is Folder => "folder" in item;

/** The top level of the list: the folders, and the entries that editors have put between them. */
export function applyAgreementsPaths(
  textsOf: (folder: AgreementFolder) => Readonly<Record<number, AgreementEntry>>,
): (Folder | ListedAgreement)[] {
  const all = folders.map(
    (folder): Folder => ({
      folder,
      contents: Object.entries(textsOf(folder)).map(([position, entry]) => ({
        ...entry,
        originalFolder: folder,
        originalIndex: Number(position),
      })),
    }),
  );
  const root: (Folder | ListedAgreement)[] = [...all];
  for (const { contents } of all)
    for (const entry of [...contents]) {
      if (!entry?.override) continue;
      const [target, position] = entry.override;
      const copy = { ...entry, override: undefined };
      const goal = all.find(({ folder }) => folder === target);
      if (target === "root") root.splice(position, 0, copy);
      else if (goal) {
        goal.contents.splice(position, 0, copy);
        contents[contents.indexOf(entry)] = undefined;
      }
    }
  return root;
}
