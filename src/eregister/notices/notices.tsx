import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { capitalize, truncate } from "@/services/text";
import { Awaited } from "@/ui/answer/awaited";
import { AppButton } from "@/ui/button/app-button";
import { Card } from "@/ui/list/card";
import { useOpened } from "@/ui/pages";
import { Text } from "@/ui/text";
import { shownDate } from "../data/dates";
import { announcements } from "../data/lists";
import type { Announcement } from "../data/notes";
import { fullName } from "../data/records";
import { useRegister } from "../data/use-register";
import { PupilPage } from "../frame/StudentMenu";
import { CardBones } from "../parts/card-bones";
import { markupOf, previewOf } from "../parts/markup";
import { SchoolText } from "../parts/school-text";
import { UnreadDot } from "../parts/unread-dot";
import { type Notice, noticeIn } from "./notice";
import { markAsRead, useReadMarks } from "./read-marks";

/** The school's announcements. A dot marks those that haven't been opened. */
export function NoticeList() {
  const { tf } = useLang();
  const isRead = useReadMarks();
  const { open } = useOpened();
  return (
    <Awaited answer={useRegister(announcements)} waiting={<CardBones count={3} />}>
      {(rows) =>
        rows.map((row) => (
          <NoticeRow
            key={row.id}
            notice={noticeIn(tf, row)}
            isRead={isRead(row.id)}
            onPress={() => {
              open(<OpenNotice listed={row} />);
              markAsRead(row.id);
            }}
          />
        ))
      }
    </Awaited>
  );
}

function NoticeRow({ notice, isRead, onPress }: { notice: Notice; isRead: boolean; onPress: () => void }) {
  const [year, month, day] = notice.date.split("-");
  return (
    <Card role="button" onPress={onPress} style={styles.row}>
      <View style={styles.date}>
        <Text style={styles.day}>{`${day}.${month}`}</Text>
        <Text style={styles.year}>{year}</Text>
      </View>
      <View style={styles.texts}>
        <Text kind="body">{truncate(capitalize(notice.title.toLowerCase()), 30)}</Text>
        <Text kind="small" numberOfLines={2}>
          {previewOf(notice.text)}
        </Text>
      </View>
      {!isRead && <UnreadDot />}
    </Card>
  );
}

/** An announcement in full. */
function OpenNotice({ listed }: { listed: Announcement }) {
  const { t, tf } = useLang("edziennik");
  const { data } = useRegister(announcements);
  const { back } = useOpened();
  // The list may have been loaded anew, or translated.
  const notice = noticeIn(tf, data?.find(({ id }) => id === listed.id) ?? listed);
  const author = fullName(notice.addedBy);
  return (
    <PupilPage>
      <View style={styles.page}>
        <Text style={styles.chip}>{shownDate(notice.date)}</Text>
        {author && <Text kind="small">{`Autor: ${author}`}</Text>}
        <Text kind="heading">{notice.title}</Text>
        <SchoolText html={markupOf(notice.text)} />
        <AppButton text={t.text("return")} mode="framed" onPress={back} />
      </View>
    </PupilPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, marginBottom: 12, padding: 10 },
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
});
