import { type ReactNode, type RefObject, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { RoundButton } from "../button/round-button";
import { sharedStyles } from "../styles";

/** Farther down than this, a button leads back to the top. */
const FAR = 100;

/** A page with much to read, and a button that leads back to its top. */
export function LongPage({ ref, children }: { ref?: RefObject<ScrollView | null>; children: ReactNode }) {
  const { t } = useLang("articles");
  const { shapes } = useCurrentTheme().themeStyles;
  const own = useRef<ScrollView>(null);
  const page = ref ?? own;
  const [isFar, setFar] = useState(false);
  return (
    <View style={[sharedStyles.container, { backgroundColor: shapes.backgroundColor }]}>
      <ScrollView
        ref={page}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setFar(nativeEvent.contentOffset.y > FAR)}
      >
        {children}
      </ScrollView>
      {isFar && (
        <RoundButton
          icon="common/arrow-up"
          label={t.text("acc_up")}
          onPress={() => page.current?.scrollTo({ y: 0 })}
          style={styles.up}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ up: { position: "absolute", right: 10, bottom: 10 } });
