// biome-ignore-all lint/suspicious/noArrayIndexKey: the parts of a table have no names, and don't move
import { type CustomBlockRenderer, type TNode, TNodeRenderer } from "@native-html/render";
import { ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { LayoutStyles } from "../styles";
import { type CellSize, columnsOf, sum } from "./columns";
import { elementsIn, textOf } from "./elements";

/** The width of most letters, by their height. */
const LETTER = 0.56;
/** In letters: the space around a text, and the least that a picture needs. */
const SPACE = 2;
const PICTURE = 12;

const spanOf = ({ attributes }: TNode) => Number.parseInt(attributes.colspan ?? "", 10) || 1;

function sizeOf(cell: TNode): CellSize {
  const words = textOf(cell.domNode).trim().split(/\s+/);
  const picture = cell.domNode && elementsIn(cell.domNode, "img").length > 0 ? PICTURE : 0;
  return {
    word: SPACE + Math.max(picture, ...words.map((word) => word.length)),
    text: SPACE + Math.max(picture, words.join(" ").length),
    span: spanOf(cell),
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
  const rows = parts.filter(isRow);
  const columns = columnsOf(
    rows.map(({ children }) => children.map(sizeOf)),
    room,
  );
  const width = sum(columns);
  const isWide = width > room + 1;
  const table = (
    <View role="table" style={[styles.table, isWide && { width: width * letter }]}>
      {rows.map(({ children }, place) => (
        <Row key={place} cells={children} shares={columns.map((column) => column / width)} />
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

function Row({ cells, shares }: { cells: readonly TNode[]; shares: readonly number[] }) {
  const { semitransparentBorder } = useCurrentTheme().themeStyles.shapes;
  let column = 0;
  const widths = cells.map((cell) => {
    const first = column;
    column += spanOf(cell);
    return 100 * sum(shares.slice(first, column));
  });
  return (
    <View role="row" style={[styles.row, { borderColor: semitransparentBorder }]}>
      {cells.map((cell, place) => (
        <View key={place} role="cell" style={[styles.cell, { width: `${widths[place] ?? 0}%` }]}>
          <TNodeRenderer tnode={cell} renderIndex={place} renderLength={cells.length} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { marginVertical: 10 },
  row: { flexDirection: "row", borderBottomWidth: 1 },
  cell: { flexDirection: "row", paddingVertical: 4, paddingRight: 6 },
});
