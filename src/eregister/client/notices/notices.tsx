import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { AppButton } from "@/ui/app-button";
import { HtmlRenderer } from "@/ui/html";
import { useBack } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { fullName } from "../dataset/records";
import { newestFirst, shownDate } from "../dates";
import { MissingList } from "../frame/missing";
import { useScrollToTop } from "../frame/StudentMenu";
import { usePupil } from "../pupil";
import { type Notice, noticeIn, previewOf } from "./notice";
import { markAsRead, useReadMarks } from "./read-marks";

/** The announcement that is open in place of the section, and the way to open one. */
export function useOpenNotice() {
  const [opened, setOpened] = useState<Notice>();
  const scrollToTop = useScrollToTop();
  const open = (notice: Notice | undefined) => {
    setOpened(notice);
    scrollToTop();
    if (notice) markAsRead(notice.id);
  };
  return { opened, open, close: () => open(undefined) };
}

/** The school's announcements, the newest first; a dot marks those that nobody has opened yet. */
export function NoticeList({ onOpen }: { onOpen: (notice: Notice) => void }) {
  const { tf } = useLang();
  const { announcements } = usePupil().dataset;
  const isRead = useReadMarks();
  if (!announcements) return <MissingList alert="EDUCATION_ANNS_NETWORK_UKNNOWN_ERROR" />;
  return newestFirst(announcements, ({ dataPrezentacjiOd }) => dataPrezentacjiOd).map((row) => {
    const notice = noticeIn(tf, row);
    return <NoticeRow key={row.id} notice={notice} isRead={isRead(row.id)} onPress={() => onOpen(notice)} />;
  });
}

function NoticeRow({ notice, isRead, onPress }: { notice: Notice; isRead: boolean; onPress: () => void }) {
  const { fontColors, shapes } = useCurrentTheme().themeStyles;
  const color = { color: fontColors.light };
  const [year, month, day] = notice.date.split("-");
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        { backgroundColor: shapes.semitransparentBorder },
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.date}>
        <Text style={styles.day}>{`${day}.${month}`}</Text>
        <Text style={styles.year}>{year}</Text>
      </View>
      <View style={styles.texts}>
        <Text style={[styles.title, color]}>
          {Common.tools.truncate(Common.tools.capitalize(notice.title.toLowerCase()), 30)}
        </Text>
        <Text style={[styles.preview, color]} numberOfLines={2}>
          {previewOf(notice.text)}
        </Text>
      </View>
      {!isRead && <View style={styles.unread} />}
    </Pressable>
  );
}

/** An announcement in full, in place of the section. */
export function OpenNotice({ notice, onClose }: { notice: Notice; onClose: () => void }) {
  const { t } = useLang("edziennik");
  const { fontColors } = useCurrentTheme().themeStyles;
  useBack(onClose);
  const author = fullName(notice.addedBy);
  const color = { color: fontColors.light };
  return (
    <View style={styles.page}>
      <Text style={styles.chip}>{shownDate(notice.date)}</Text>
      {author && <Text style={[styles.author, color]}>{`Autor: ${author}`}</Text>}
      <Text role="heading" style={[styles.heading, color]}>
        {notice.title}
      </Text>
      <HtmlRenderer html={notice.text} setQuestion={(_text, _title, address) => openLink(address)} />
      <AppButton text={t.text("return")} mode="framed" onPress={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, marginBottom: 12, padding: 10, borderRadius: 10 },
  date: {
    width: 60,
    height: 60,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
    backgroundColor: "#C042D4",
  },
  day: { color: "#FFFFFF", fontSize: 18, lineHeight: 22 },
  year: { color: "#FFFFFF", fontSize: 13, lineHeight: 16 },
  texts: { flex: 1 },
  title: { fontSize: 16, lineHeight: 22 },
  preview: { fontSize: 14, lineHeight: 19, opacity: 0.8 },
  unread: {
    position: "absolute",
    top: -5,
    right: -3,
    width: 15,
    height: 15,
    borderRadius: 8,
    backgroundColor: "#D44242",
  },
  page: { gap: 14, padding: 20 },
  chip: {
    alignSelf: "flex-start",
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 8,
    overflow: "hidden",
    backgroundColor: "#C042D4",
    color: "#FFFFFF",
    fontSize: 15,
    lineHeight: 20,
  },
  author: { fontSize: 15, lineHeight: 20 },
  heading: { fontSize: 20, lineHeight: 27 },
  pressed: { opacity: 0.6 },
});
