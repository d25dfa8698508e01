/** A regulation or consent as the city's editors keep it. */
export interface AgreementEntry {
  title: string;
  text?: string;
  textFormatted?: unknown;
  /** Where the browser lists it instead: in another folder, or "root", the top level, as well. */
  override?: readonly [target: string, position: number];
}

export type AgreementTexts = { readonly [folder: string]: readonly AgreementEntry[] | undefined };

/** An entry, and the place that names it in every language. */
export interface ListedAgreement extends AgreementEntry {
  originalFolder: string;
  originalIndex: number;
}

export interface AgreementFolder {
  folder: string;
  /** An entry that was moved away leaves its slot empty. */
  contents: (ListedAgreement | undefined)[];
}

const folders = ["application", "assistant", "plant_tree"];

export const isFolder = (item: AgreementFolder | ListedAgreement): item is AgreementFolder => "folder" in item;

/** The top level of the list: the folders, and what editors have put before, between and after them. */
export function applyAgreementsPaths(texts: AgreementTexts = {}): (AgreementFolder | ListedAgreement)[] {
  const all = folders.map(
    (folder): AgreementFolder => ({
      folder,
      contents: (texts[folder] ?? []).map((entry, index) => ({
        ...entry,
        originalFolder: folder,
        originalIndex: index,
      })),
    }),
  );
  const root: (AgreementFolder | ListedAgreement)[] = [...all];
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
