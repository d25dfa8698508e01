import type { ComponentProps, ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Awaited } from "@/ui/answer/awaited";
import { Text } from "@/ui/text";
import { CardBones } from "./card-bones";

export const EmptyList = ({ text }: { text: string }) => (
  <Text kind="body" style={styles.text}>
    {text}
  </Text>
);

interface Props<Row> {
  answer: ComponentProps<typeof Awaited<Row[]>>["answer"];
  /** The text for an empty list. */
  empty: string;
  children: (row: Row) => ReactNode;
}

/** The rows of a list, with a placeholder while they load and an error if they don't. */
export const Rows = <Row,>({ answer, empty, children }: Props<Row>) => (
  <Awaited answer={answer} waiting={<CardBones />}>
    {(rows) => (rows.length > 0 ? rows.map(children) : <EmptyList text={empty} />)}
  </Awaited>
);

const styles = StyleSheet.create({ text: { marginVertical: 30, textAlign: "center" } });
