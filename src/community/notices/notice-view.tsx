import type { PictureName } from "@assets/pictures";
import { type ReactNode, useEffect, useRef, useState } from "react";
import { type ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { IconButton } from "@/ui/button/icon-button";
import { Pressable } from "@/ui/button/pressable";
import { askBeforeOpening, HtmlRenderer } from "@/ui/html";
import { Icon } from "@/ui/icon";
import { useStillness } from "@/ui/motion";
import { useOpened } from "@/ui/pages";
import { LongPage } from "@/ui/screen/long-page";
import { useScreen } from "@/ui/screen/use-screen";
import { Separator } from "@/ui/separator";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { AttachmentView } from "./attachment-view";
import { LinkForm } from "./link-form";
import { dayOf, fileName, type Notice } from "./notice";
import { useCategory, useNoticeTexts } from "./queries";
import { Register } from "./register";

export function NoticeView({ notice, categoryId }: { notice: Notice; categoryId: string }) {
  const { t, tf } = useLang("eto");
  const { name } = useScreen();
  const { open } = useOpened();
  const { shapes } = useCurrentTheme().themeStyles;
  const [isRegisterOpen, setRegisterOpen] = useState(false);
  const translated = useNoticeTexts(notice);
  const { addInfo, attachments } = notice;
  const page = useRef<ScrollView>(null);
  const contents = useRef<View>(null);
  const register = useRef<View>(null);
  const isStill = useStillness();
  // Scrolls to the register, which opens below its button and often out of sight.
  useEffect(() => {
    if (!isRegisterOpen || !contents.current) return;
    register.current?.measureLayout(contents.current, (_left, y) =>
      page.current?.scrollTo({ y, animated: !isStill }),
    );
  }, [isRegisterOpen, isStill]);
  return (
    <LongPage ref={page}>
      <View ref={contents} style={styles.page}>
        <Text kind="heading" colour="light" style={styles.category}>
          {useCategory(categoryId)?.name}
        </Text>
        <Separator />
        <Text kind="entry" role="heading" style={styles.title}>
          {tf(notice, "title")}
        </Text>
        <Separator />
        <HtmlRenderer html={notice.content} style={styles.content} setQuestion={askBeforeOpening(name)} />
        <Line icon="eto/icon-time">
          <Period notice={notice} />
        </Line>
        <Line icon="eto/icon-id">
          <Text kind="body">{`${t.text("filling_nr")} ${notice.id}`}</Text>
        </Line>
        {addInfo && (
          <Line icon="eto/icon-info">
            <Text kind="body">{`${t.text("add_info")}\n${addInfo}`}</Text>
          </Line>
        )}
        {attachments.length > 0 && (
          <Line icon="eto/icon-info">
            <Text kind="body">{`${t.text("attachments")} (${t.text("count")}: ${attachments.length})`}</Text>
          </Line>
        )}
        {attachments.map((file) => (
          <Pressable key={file.name} role="link" onPress={() => open(<AttachmentView attachment={file} />)}>
            <Line icon="common/attachment">
              <Text kind="body" style={styles.link}>
                {fileName(file)}
              </Text>
              <Text kind="small">{translated(file.title)}</Text>
            </Line>
          </Pressable>
        ))}
        <View ref={register} style={[styles.bar, { backgroundColor: shapes.semitransparentBorder }]}>
          <Text kind="entry" style={styles.barTitle}>
            {t.text("change.title")}
          </Text>
          <IconButton
            icon="eto/icon-history"
            label={t.text("change.history")}
            aria-expanded={isRegisterOpen}
            onPress={() => setRegisterOpen(!isRegisterOpen)}
          />
          <IconButton
            icon="common/mail"
            label={t.text("email")}
            onPress={() => open(<LinkForm noticeId={notice.id} />)}
          />
        </View>
        {isRegisterOpen && <Register notice={notice} translated={translated} />}
      </View>
    </LongPage>
  );
}

/** The first and last day on the notice board. */
export function Period({ notice }: { notice: Notice }) {
  const { t } = useLang("eto");
  const end = dayOf(notice.publication_date_to);
  return (
    <Text kind="body">
      {`${t.text("date_public")}: ${t.text("from")} `}
      <Text kind="body" style={sharedStyles.unbroken}>
        {dayOf(notice.publication_date)}
      </Text>
      {end && `\n${t.text("to")} ${end}`}
    </Text>
  );
}

function Line({ icon, children }: { icon: PictureName; children: ReactNode }) {
  return (
    <View style={styles.line}>
      <Icon picture={icon} style={styles.icon} />
      <View style={styles.texts}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingBottom: 60 },
  category: { paddingTop: 22, paddingHorizontal: 20, textAlign: "center" },
  title: { marginTop: 10, paddingHorizontal: 20, textAlign: "center" },
  content: { paddingHorizontal: 20, fontSize: 16 },
  line: { flexDirection: "row", gap: 12, paddingHorizontal: 20 },
  icon: { width: 25, height: 25 },
  texts: { flex: 1, paddingTop: 2 },
  link: { textDecorationLine: "underline" },
  bar: { flexDirection: "row", alignItems: "center", marginTop: 10, paddingHorizontal: 20 },
  barTitle: { flex: 1 },
});
