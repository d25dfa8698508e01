import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import { Fact, fullName } from "../../pupil";
import { PageButton } from "../link-button";
import { TimeBadge } from "../time-badge";
import { between, type EventProps } from "./events";

/** A test or another entry of a teacher. Unfolded, it shows the details. */
export function TestDetails({ event, translated }: EventProps) {
  const { t } = useLang("edziennik");
  const [isOpen, setOpen] = useState(false);
  const { Subject, Category, Classroom, CreatedBy, Content, AddDate, onlineLessonUrl: online } = event;
  return (
    <>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.details}>
        <View style={styles.head}>
          <View style={styles.title}>{Subject?.Name && <Text kind="strong">{Subject.Name}</Text>}</View>
          <Icon picture={isOpen ? "common/minus" : "common/plus"} style={styles.sign} />
        </View>
        <TimeBadge text={between(event.TimeFrom, event.TimeTo)} />
        {Category?.Name && <Fact label={t.text("section")} text={Category.Name} />}
        {isOpen && <Fact label={t.text("teacher")} text={fullName(CreatedBy)} />}
        <Fact label={t.text("room")} text={Classroom?.Name || "-"} />
        {isOpen && (
          <>
            <Fact label={t.text("description")} text={translated(Content ?? "")} />
            <Fact label={t.text("date_add")} text={AddDate ?? ""} />
          </>
        )}
      </Pressable>
      {online?.url && <PageButton name={online.text} address={online.url} />}
    </>
  );
}

const styles = StyleSheet.create({
  details: { gap: 8 },
  head: { flexDirection: "row", alignItems: "center", gap: 10 },
  title: { flex: 1 },
  sign: { width: 20, height: 20 },
});
