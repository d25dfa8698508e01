import type { ComponentProps, ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Awaited } from "@/ui/answer/awaited";
import { Text } from "@/ui/text";
import { CardBones } from "./card-bones";

/** Stands where a list has nothing in it. */
export const EmptyList = ({ text }: { text: string }) => (
  <Text kind="body" style={styles.text}>
    {text}
  </Text>
);

interface Props<Row> {
  answer: ComponentProps<typeof Awaited<Row[]>>["answer"];
  /** What to say when there is none. */
  empty: string;
  children: (row: Row) => ReactNode;
}

/** All rows of a list, as soon as they are there. */
export const Rows = <Row,>({ answer, empty, children }: Props<Row>) => (
  <Awaited answer={answer} waiting={<CardBones />}>
    {(rows) => (rows.length > 0 ? rows.map(children) : <EmptyList text={empty} />)}
  </Awaited>
);

const styles = StyleSheet.create({ text: { marginVertical: 30, textAlign: "center" } });
