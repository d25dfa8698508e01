// biome-ignore-all lint/suspicious/noArrayIndexKey: the parts of a table have no names, and don't move
import { type CustomBlockRenderer, type TNode, TNodeRenderer } from "@native-html/render";
import { ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { LayoutStyles } from "../styles";
import { type CellSize, columnsOf, placesOf, sum } from "./columns";
import { elementsIn, textOf } from "./elements";

/** The width of most letters, by their height. */
const LETTER = 0.56;
/** In letters: the space around a text, and the least that a picture needs. */
const SPACE = 2;
const PICTURE = 12;

interface Cell extends CellSize {
  tnode: TNode;
  rows: number;
}

/** A text may come from anybody, so a cell gets as many columns and rows as browsers give it at the most. */
const countIn = (attribute = "") => Math.min(Math.max(Number.parseInt(attribute, 10) || 1, 1), 1000);

/** How many rows there are from a cell's own one to the end of its group, such as the table's head. */
const rowsFrom = ({ parent: row }: TNode) => (row?.parent?.children.length ?? 1) - (row?.nodeIndex ?? 0);

function cellOf(cell: TNode): Cell {
  const words = textOf(cell.domNode).trim().split(/\s+/);
  const picture = cell.domNode && elementsIn(cell.domNode, "img").length > 0 ? PICTURE : 0;
  return {
    word: SPACE + Math.max(picture, ...words.map((word) => word.length)),
    text: SPACE + Math.max(picture, words.join(" ").length),
    span: countIn(cell.attributes.colspan),
    rows: Math.min(countIn(cell.attributes.rowspan), rowsFrom(cell)),
    tnode: cell,
  };
}

/** Its rows, whatever groups them, and what stands beside them, such as a caption. */
const partsOf = (table: TNode): TNode[] =>
  table.children.flatMap((part) => (/^t(head|body|foot)$/.test(part.tagName ?? "") ? partsOf(part) : part));

const isRow = ({ tagName }: TNode) => tagName === "tr";

/** A table whose columns are as wide as their texts need. If it is wider than the page, it scrolls sideways. */
export const Table: CustomBlockRenderer = ({ tnode }) => {
  const letter = LETTER * Number(tnode.styles.nativeTextFlow.fontSize);
  const room = LayoutStyles.get().fieldsContainer.width / letter;
  const parts = partsOf(tnode);
  const rows = placesOf(parts.filter(isRow).map(({ children }) => children.map(cellOf)));
  const columns = columnsOf(
    rows.map((places) => places.map(({ cell, span }) => cell ?? { word: 0, text: 0, span })),
    room,
  );
  const width = sum(columns);
  const isWide = width > room + 1;
  const table = (
    <View role="table" style={[styles.table, isWide && { width: width * letter }]}>
      {rows.map((places, row) => (
        <Row key={row} places={places} shares={columns.map((column) => column / width)} />
      ))}
    </View>
  );
  const others = parts.filter((part) => !isRow(part));
  return (
    <>
      {others.map((part, place) => (
        <TNodeRenderer key={place} tnode={part} renderIndex={place} renderLength={others.length} />
      ))}
      {isWide ? (
        <ScrollView horizontal nestedScrollEnabled>
          {table}
        </ScrollView>
      ) : (
        table
      )}
    </>
  );
};

interface RowProps {
  places: ReturnType<typeof placesOf<Cell>>[number];
  shares: readonly number[];
}

function Row({ places, shares }: RowProps) {
  const { semitransparentBorder } = useCurrentTheme().themeStyles.shapes;
  let column = 0;
  const widths = places.map(({ span }) => {
    const first = column;
    column += span;
    return 100 * sum(shares.slice(first, column));
  });
  return (
    <View role="row" style={styles.row}>
      {places.map(({ cell, goesOn }, place) => (
        <View
          key={place}
          role="cell"
          style={[
            styles.cell,
            { width: `${widths[place] ?? 0}%`, borderColor: goesOn ? "transparent" : semitransparentBorder },
            // A row may have fewer cells than others.
            place === places.length - 1 && styles.last,
          ]}
        >
          {cell && <TNodeRenderer tnode={cell.tnode} renderIndex={place} renderLength={places.length} />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { marginVertical: 10 },
  row: { flexDirection: "row" },
  cell: { flexDirection: "row", paddingVertical: 4, paddingRight: 6, borderBottomWidth: 1 },
  last: { flexGrow: 1 },
});
