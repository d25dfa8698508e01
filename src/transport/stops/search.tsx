import { type ReactNode, useRef, useState } from "react";
import { ScrollView, StyleSheet, type TextInput, View } from "react-native";
import { useLang } from "@/services/context";
import { Busy } from "@/ui/answer/busy";
import { NothingCame } from "@/ui/answer/nothing-came";
import { FoundSaid } from "@/ui/answer/said";
import { useAnswer } from "@/ui/answer/use-answer";
import { useSettled } from "@/ui/answer/use-settled";
import { IconButton } from "@/ui/button/icon-button";
import { Pressable } from "@/ui/button/pressable";
import { Separator } from "@/ui/separator";
import { EDGE, sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { Empty } from "./empty";
import { allLines, type searchStops } from "./queries";
import type { Agency, Found, Id } from "./records";

interface Props {
  /** The query for the city. */
  question: typeof searchStops;
  renderIcon?: (found: Found) => ReactNode;
  /** Filters the results. */
  keep?: (found: Found) => boolean;
  onOpen: (id: Id) => void;
  /** Shown while the field is empty. */
  children: ReactNode;
}

/** A search field above a long list. The results take the place of the list. */
export function Search({ children, ...props }: Props) {
  const { t } = useLang("common");
  const field = useRef<TextInput>(null);
  const [text, setText] = useState("");
  const settled = useSettled(text);
  const clear = () => {
    setText("");
    field.current?.blur();
  };
  return (
    <View style={sharedStyles.container}>
      <View style={styles.field}>
        <TextField
          onRef={field}
          value={text}
          placeholder={t.text("acc_search")}
          onChange={setText}
          paddingRight={30}
          icon="common/search"
        />
        {text !== "" && (
          <IconButton icon="common/close" label={t.text("clear")} onPress={clear} style={styles.clear} />
        )}
      </View>
      <View style={[sharedStyles.container, text !== "" && settled !== "" && styles.hidden]}>{children}</View>
      {text !== "" && settled !== "" && <Results text={settled} {...props} />}
    </View>
  );
}

function Results({
  text,
  question,
  keep = () => true,
  ...props
}: Omit<Props, "children"> & { text: string }) {
  const { data, alert, refetch } = useAnswer({ ...question(text), keepsPrevious: true });
  const found = data?.filter(keep);
  return (
    <>
      <FoundSaid count={found?.length} />
      {found ? (
        <FoundList found={found} {...props} />
      ) : alert ? (
        <NothingCame text={alert} onRetry={refetch} />
      ) : (
        <Busy />
      )}
    </>
  );
}

function FoundList({ found, renderIcon, onOpen }: Pick<Props, "renderIcon" | "onOpen"> & { found: Found[] }) {
  const { data: { agencies } = { agencies: [] } } = useAnswer({ ...allLines, isQuiet: true });
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.results}>
      {found.length === 0 && <Empty />}
      {found.map((one) => (
        <View key={one.id}>
          <Pressable role="button" onPress={() => onOpen(one.id)} style={styles.result}>
            {renderIcon?.(one)}
            <Text kind="body" style={styles.name}>
              {one.name}
            </Text>
            <Text kind="small" colour="gray" style={styles.agencies}>
              {namesIn(agencies, one)}
            </Text>
          </Pressable>
          <Separator />
        </View>
      ))}
    </ScrollView>
  );
}

const namesIn = (agencies: readonly Agency[], { agencies: ids = "" }: Found) => {
  const known = String(ids).split(",");
  return agencies
    .filter(({ id }) => known.includes(String(id)))
    .map(({ name }) => name)
    .join(" ");
};

const styles = StyleSheet.create({
  field: { paddingHorizontal: EDGE, paddingTop: 4 },
  clear: { position: "absolute", right: 24, top: 20 },
  hidden: { display: "none" },
  results: { paddingHorizontal: EDGE, paddingBottom: 100 },
  result: { minHeight: 50, flexDirection: "row", alignItems: "center", gap: 10, paddingVertical: 6 },
  name: { flex: 1 },
  agencies: { maxWidth: 130, textAlign: "right" },
});
