// biome-ignore-all lint/suspicious/noArrayIndexKey: what is open stays open by position when the texts change
import type { pictures } from "@assets/pictures";
import { type ComponentProps, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { formatted } from "@/services/formatted";
import { list, type Read, record, text } from "@/services/replies";
import { Pressable } from "../button/pressable";
import { askBeforeOpening, HtmlRenderer } from "../html";
import { Icon } from "../icon";
import { Separator } from "../separator";
import { processLists } from "./answer";

const question = record(
  { header: text },
  {
    /** Paragraphs, and lists of points between them; for `processLists`. */
    text: formatted,
  },
);

const group = record({ title: text }, { questions: list(question) });
export interface FaqGroup extends Read<typeof group> {}

/** Titles, questions and answers are HTML. */
export const faq = list(group);

interface Props {
  /** The city may have none. */
  questions?: readonly FaqGroup[];
  /** "article": everything is open and can't be closed. */
  mode?: string | false;
}

/** Groups that open to show their questions, and questions that open to show their answers. */
export function FaqAccordion({ questions, mode }: Props) {
  return (
    <ScrollView style={styles.scroll}>
      {questions?.map((group, index) => (
        <Group
          key={index}
          group={group}
          isFirst={index === 0}
          startsOpen={questions.length === 1}
          isArticle={mode === "article"}
        />
      ))}
      <Separator />
    </ScrollView>
  );
}

interface GroupProps {
  group: FaqGroup;
  isFirst: boolean;
  startsOpen: boolean;
  isArticle: boolean;
}

function Group({ group, isFirst, startsOpen, isArticle }: GroupProps) {
  const [isOpen, setOpen] = useState(startsOpen);
  const [openQuestions, setOpenQuestions] = useState<Record<number, boolean>>({});
  const flip = (index: number) => setOpenQuestions({ ...openQuestions, [index]: !openQuestions[index] });
  return (
    <>
      {!isFirst && <Separator />}
      <Row
        html={group.title}
        style={isArticle ? styles.articleTitle : styles.title}
        icon={isArticle ? undefined : isOpen ? "common/arrow-up" : "common/arrow-down"}
        isOpen={isOpen || isArticle}
        onPress={() => setOpen(!isOpen)}
      />
      {(isOpen || isArticle) &&
        group.questions.map(({ header, text }, index) => {
          if (!header || !text) return null;
          const isAnswered = isArticle || Boolean(openQuestions[index]);
          return (
            <View key={index}>
              <Separator />
              <Row
                html={header}
                style={styles.question}
                icon={isArticle ? undefined : isAnswered ? "common/minus" : "common/plus"}
                isOpen={isAnswered}
                onPress={() => flip(index)}
              />
              {isAnswered && (
                <HtmlRenderer
                  html={processLists(text)}
                  style={styles.answer}
                  setQuestion={askBeforeOpening()}
                />
              )}
            </View>
          );
        })}
    </>
  );
}

interface RowProps {
  html: string;
  style: ComponentProps<typeof HtmlRenderer>["style"];
  /** Without it, the row can't be opened or closed. */
  icon?: keyof typeof pictures;
  isOpen: boolean;
  onPress: () => void;
}

function Row({ html, style, icon, isOpen, onPress }: RowProps) {
  const title = <HtmlRenderer html={html} style={style} setQuestion={askBeforeOpening()} />;
  if (!icon) return title;
  return (
    <Pressable role="button" aria-expanded={isOpen} onPress={onPress} style={styles.row}>
      {title}
      <Icon picture={icon} style={styles.icon} />
    </Pressable>
  );
}

const title = {
  fontFamily: "overpassregular",
  fontSize: 16,
  marginVertical: 20,
  marginLeft: 30,
  marginRight: 60,
};

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  row: { justifyContent: "center" },
  icon: { position: "absolute", right: 30, width: 20, height: 20 },
  title,
  articleTitle: { ...title, marginRight: 30, textAlign: "center" },
  question: { ...title, marginLeft: 50 },
  answer: {
    fontFamily: "overpassthin",
    fontSize: 14,
    marginTop: 5,
    marginBottom: 40,
    marginLeft: 50,
    marginRight: 30,
  },
});
