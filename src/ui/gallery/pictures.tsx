import { StyleSheet, View } from "react-native";
import { CachedRemoteImage } from "../remote-image";
import { SkeletonBone } from "../skeleton";
import { State } from "./state";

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
