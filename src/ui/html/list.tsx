import { type CustomBlockRenderer, type TNode, TNodeRenderer } from "@native-html/render";
import { StyleSheet, View } from "react-native";
import { Icon } from "../icon";
import { textOf } from "./elements";

const MARKER = 15;

/** A bulleted list. Editors number some of them by hand; those get no arrows, and keep the space for them. */
export const List: CustomBlockRenderer = ({ tnode }) => {
  const lineHeight = Number(tnode.styles.nativeTextFlow.lineHeight) || MARKER;
  const markerOf = ([beginning]: readonly TNode[]) => [
    styles.marker,
    // Some editors make each point a paragraph, which begins further down.
    { marginTop: (Number(beginning?.styles.nativeBlockRet.marginTop) || 0) + (lineHeight - MARKER) / 2 + 1 },
  ];
  const isNumbered = /^\s*[a1]\./i.test(textOf(tnode.children[0]?.domNode));
  return (
    <View style={styles.list} role="list">
      {tnode.children.map((item, index) => (
        <View key={item.nodeIndex} style={styles.item} role="listitem">
          {isNumbered ? (
            <View style={markerOf(item.children)} />
          ) : (
            <Icon picture="common/arrow-right" style={markerOf(item.children)} />
          )}
          <View style={styles.content}>
            <TNodeRenderer tnode={item} renderIndex={index} renderLength={tnode.children.length} />
          </View>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { marginBottom: 10 },
  item: { flexDirection: "row", marginRight: 25 },
  marker: { width: MARKER, height: MARKER, marginRight: 10 },
  content: { flexShrink: 1 },
});
