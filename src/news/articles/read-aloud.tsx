import { useCallback, useEffect, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { speak, stopSpeaking } from "@/platform/speech";
import { useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import type { ContentPost } from "./post";
import { spoken } from "./spoken";

/** Reads a post aloud, and stops when it is no longer in sight. */
export function useReadAloud(post: ContentPost, isInSight: boolean) {
  const { lang } = useLang();
  const [isSpeaking, setSpeaking] = useState(false);
  /** When the current reading began. The end of an earlier one may be reported only now. */
  const reading = useRef(0);
  const stop = useCallback(() => {
    if (!reading.current) return;
    reading.current = 0;
    setSpeaking(false);
    stopSpeaking();
  }, []);
  const begin = () => {
    const { text, language } = spoken(post, lang.title);
    if (!text) return;
    const own = Date.now();
    reading.current = own;
    setSpeaking(true);
    speak(text, language, () => {
      if (reading.current !== own) return;
      reading.current = 0;
      setSpeaking(false);
    });
  };
  useEffect(() => (isInSight ? stop : undefined), [isInSight, stop]);
  return { isSpeaking, toggle: isSpeaking ? stop : begin, stop };
}

export function ReadAloudSwitch({ isSpeaking, toggle }: { isSpeaking: boolean; toggle: () => void }) {
  const { t } = useLang("articles");
  return (
    <Pressable role="button" isOn={isSpeaking} onPress={toggle} style={styles.switch}>
      <Icon picture={isSpeaking ? "common/pause" : "common/volume"} style={styles.icon} />
      <Text kind="small">{t.text(isSpeaking ? "pause" : "listen")}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  switch: { flexDirection: "row", alignItems: "center", gap: 6, minHeight: 44 },
  icon: { width: 20, height: 20 },
});
