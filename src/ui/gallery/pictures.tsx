import { Base64 } from "js-base64";
import { StyleSheet, View } from "react-native";
import { SkeletonBone } from "../answer/skeleton";
import { CachedRemoteImage } from "../picture/remote-image";
import { QrCode } from "../qr-code";
import { State } from "./state";

const drawnCode = `data:image/svg+xml;base64,${Base64.encode(
  `<?xml version="1.0"?><svg xmlns="http://www.w3.org/2000/svg" width="700px" height="700px">
  <path d="M0 0h700v700h-700zM100 100v500h500v-500zM200 200h300v300h-300z"/></svg>`,
)}`;

export function Pictures() {
  return (
    <>
      <State name="a picture of the city's server, and one that never comes">
        <View style={styles.row}>
          <CachedRemoteImage
            source={{ uri: "/www/storage/pictures/newspaper/1.png" }}
            style={styles.picture}
            label="A picture"
          />
          <CachedRemoteImage source={{ uri: "/missing.jpg" }} style={styles.picture} />
        </View>
      </State>
      <State name="codes: of a text, drawn by the city, and unreadable">
        <View style={styles.row}>
          <QrCode text="1234567890123" size={110} />
          <QrCode svg={drawnCode} size={110} />
          <QrCode svg="data:image/svg+xml;base64,PHN2Zz48" size={110} />
        </View>
      </State>
      <State name="while an article loads">
        <SkeletonBone containerStyle={styles.photo} />
        <SkeletonBone containerStyle={styles.title} />
        <SkeletonBone containerStyle={styles.line} />
        <SkeletonBone containerStyle={styles.line} />
      </State>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 10, marginTop: 8 },
  picture: { flex: 1, height: 110, borderRadius: 12 },
  photo: { height: 170, marginTop: 8 },
  title: { width: "70%", height: 24, marginTop: 14 },
  line: { height: 12, marginTop: 10 },
});
