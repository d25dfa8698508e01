import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Awaited } from "@/ui/answer/awaited";
import { FormattedText } from "@/ui/formatted-text";
import { Icon } from "@/ui/icon";
import { Modes } from "@/ui/modes";
import { LayoutStyles } from "@/ui/styles";
import { useWayToGrid } from "../way-to-grid";
import { PointList } from "./point-list";
import { firstLook, type MapLook, PointMap } from "./point-map";
import { type CollectionPoints, placedOf, useCollectionPoints } from "./queries";

/** The points where residents can bring their waste, on a map and in a list. */
export function WastesPszok() {
  return (
    <Awaited answer={useCollectionPoints()}>
      {(record) => (
        <ScrollView>
          <Page {...record} />
        </ScrollView>
      )}
    </Awaited>
  );
}

function Page({ title, text, sec2Text, sec3Text, locations }: CollectionPoints) {
  const { t } = useLang("wastes");
  const { buttonColors } = useCurrentTheme().themeStyles;
  const goToGrid = useWayToGrid();
  const [mode, setMode] = useState<"map" | "list">("map");
  const [look, setLook] = useState<MapLook>(firstLook);
  const [open, setOpen] = useState<readonly number[]>([]);
  const placed = placedOf(locations);
  return (
    <>
      <FormattedText
        onlyContents
        title={title}
        text={text}
        leftIcon={<Icon picture="waste/points" style={styles.sign} tintColor={buttonColors.iconsSafeBlue} />}
      />
      <View style={[styles.places, LayoutStyles.get().fieldsContainer]}>
        <Modes
          modes={[
            { key: "map", title: t.text("pszok.map") },
            { key: "list", title: t.text("pszok.list") },
          ]}
          chosen={mode}
          onChoose={setMode}
        />
        {mode === "list" && <PointList points={locations} open={open} onOpen={setOpen} />}
        {mode === "map" && placed.length > 0 && (
          <PointMap points={placed} look={look} onLook={(more) => setLook({ ...look, ...more })} />
        )}
      </View>
      <Section text={sec2Text} />
      <Section text={sec3Text} />
      <FormattedText onlyBack onBackPress={goToGrid} />
    </>
  );
}

const Section = ({ text }: { text: CollectionPoints["sec2Text"] }) =>
  text ? <FormattedText onlyContents noTitle noTopPadding text={text} /> : null;

const styles = StyleSheet.create({
  sign: { width: 50, height: 50, marginRight: 10 },
  places: { marginBottom: 20 },
});
