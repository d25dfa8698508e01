import type { PictureName } from "@assets/pictures";
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import { shownDate } from "../data/dates";
import { absences, homework, notes } from "../data/lists";
import { classTitle } from "../data/records";
import { useRegister, useSchoolList } from "../data/use-register";
import { previewOf } from "../parts/markup";

/** For a value that is loading or couldn't be loaded. */
const UNKNOWN = "-";
const AWAITED = "…";

interface Answer<Data> {
  data?: Data;
  isPending: boolean;
}

/** The text of a tile for an answer, which may be missing. */
const said = <Data,>({ data, isPending }: Answer<Data>, textOf: (data: Data) => string | undefined) =>
  (data === undefined ? isPending && AWAITED : textOf(data)) || UNKNOWN;

/** Six tiles with the latest of everything. */
export function Tiles() {
  const { t, tf } = useLang("edziennik");
  const attendance = useRegister(absences);
  const latest = (days: string[]) => (days.length > 0 ? shownDate(days.sort().at(-1)) : t.text("nothing"));
  return (
    <View style={styles.tiles}>
      <Tile
        picture="school/pupil"
        colors={blue}
        title={t.text("school")}
        text={said(useSchoolList("units"), ([unit]) => unit?.Name)}
      />
      <View style={styles.row}>
        <Tile
          picture="school/others"
          colors={violet}
          title={t.text("group")}
          text={said(useSchoolList("classes"), ([own = {}]) => classTitle(own))}
          share={40}
        />
        <Tile
          picture="school/absences"
          colors={red}
          title={t.text("absences")}
          text={said(attendance, ({ length }) => String(length))}
          share={60}
        />
      </View>
      <View style={styles.row}>
        <Tile
          picture="school/homework"
          colors={green}
          title={t.text("last_homework")}
          text={said(useRegister(homework), (all) =>
            Array.isArray(all) ? latest(all.map(({ due }) => due)) : undefined,
          )}
          share={55}
        />
        <Tile
          picture="school/timetable"
          colors={orange}
          title={t.text("last_late")}
          text={said(attendance, (all) => latest(all.filter(({ isLate }) => isLate).map(({ date }) => date)))}
          share={45}
        />
      </View>
      <Tile
        picture="school/notes"
        colors={teal}
        title={t.text("last_warn")}
        text={said(useRegister(notes), ([note]) => {
          if (!note) return t.text("nothing");
          const { CategoryName } = note.Category || {};
          const contents = [CategoryName, previewOf(tf(note, "Text"))].filter(Boolean).join(" - ");
          return [shownDate(note.Date), contents].filter(Boolean).join(", ");
        })}
      />
    </View>
  );
}

type Colors = readonly [string, string];
const blue: Colors = ["#3d6fa8", "#2a3f78"];
const violet: Colors = ["#8a4f9a", "#4f3a7a"];
const red: Colors = ["#b8446f", "#74305f"];
const green: Colors = ["#2f7d5b", "#1f5560"];
const orange: Colors = ["#a85a2a", "#7d3833"];
const teal: Colors = ["#2b7a99", "#234f78"];

interface TileProps {
  picture: PictureName;
  colors: Colors;
  title: string;
  text: string;
  /** Its part of the width, if another tile stands beside it. */
  share?: number;
}

function Tile({ picture, colors, title, text, share }: TileProps) {
  return (
    <LinearGradient
      colors={colors}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={[styles.tile, { minHeight: 0.17 * Common.scaleWidth, flex: share }]}
    >
      <Icon picture={picture} style={styles.sign} tintColor="#FFFFFF" />
      <Text kind="small" style={styles.text}>
        {title}
      </Text>
      <Text kind="strong" style={styles.text}>
        {text}
      </Text>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  tiles: { gap: 10 },
  row: { flexDirection: "row", gap: 10 },
  tile: {
    justifyContent: "center",
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 12,
    overflow: "hidden",
  },
  sign: { position: "absolute", right: 6, bottom: -8, width: 60, height: 60, opacity: 0.18 },
  text: { color: "#FFFFFF" },
});
