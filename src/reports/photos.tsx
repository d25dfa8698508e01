import { StyleSheet, View } from "react-native";
import { Common, settings } from "@/common";
import { PicturePager } from "@/ui/picture/picture-pager";
import { LayoutStyles } from "@/ui/styles";

/** Photos, as paths on the city's web site. */
interface Props {
  paths: readonly string[];
}

export function PhotoPager({ paths }: Props) {
  return (
    <View style={styles.pager}>
      <PicturePager
        sources={paths.map((path) => ({ uri: settings.web + path }))}
        width={LayoutStyles.get().fieldsContainer.width}
        height={200 * Common.scale}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { borderTopLeftRadius: 15, borderTopRightRadius: 15, overflow: "hidden" },
});
