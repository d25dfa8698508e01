import { useRef, useState } from "react";
import { ScrollView, StyleSheet, type TextInput, View } from "react-native";
import { useLang } from "@/services/context";
import { capitalize } from "@/services/text";
import { toggled } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { SkeletonBone } from "@/ui/answer/skeleton";
import { IconButton } from "@/ui/button/icon-button";
import { PagedList } from "@/ui/list/paged-list";
import { isInterrupted } from "@/ui/screen/in-front";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { KindCard, KindRow } from "./kind-row";
import type { Kind } from "./kinds";
import { useItems, useKinds, type WasteItem } from "./queries";

/** Says where a thing is thrown away: by a search, or in the list of kinds of waste. */
export function WastesSort() {
  const answer = useKinds();
  const [query, setQuery] = useState("");
  const [open, setOpen] = useState<readonly number[]>([]);
  return (
    <Awaited answer={answer}>
      {(kinds) => (
        <View style={styles.page}>
          <View style={LayoutStyles.get().fieldsContainer}>
            <SearchField query={query} onSearch={setQuery} />
          </View>
          {query ? <Items query={query} /> : <Kinds kinds={kinds} open={open} onOpen={setOpen} />}
        </View>
      )}
    </Awaited>
  );
}

/** Searches when the user leaves the field. */
function SearchField({ query, onSearch }: { query: string; onSearch: (query: string) => void }) {
  const { t } = useLang("wastes");
  const field = useRef<TextInput>(null);
  const [text, setText] = useState("");
  const clear = () => {
    setText("");
    field.current?.blur();
    onSearch("");
  };
  return (
    <View>
      <TextField
        onRef={field}
        value={text}
        onChange={setText}
        placeholder={t.text("sort.placeholder")}
        icon="common/search"
        paddingRight={20}
        onBlur={() => !isInterrupted() && onSearch(text.trim())}
      />
      {query !== "" && (
        <IconButton
          icon="common/close"
          size={18}
          label={t.text("acc_delete", "common")}
          style={styles.clear}
          onPress={clear}
        />
      )}
    </View>
  );
}

interface KindsProps {
  kinds: readonly Kind[];
  open: readonly number[];
  onOpen: (open: readonly number[]) => void;
}

function Kinds({ kinds, open, onOpen }: KindsProps) {
  return (
    <ScrollView
      contentContainerStyle={[styles.kinds, LayoutStyles.get().fieldsContainer]}
      keyboardShouldPersistTaps="handled"
    >
      {kinds.map((kind) => (
        <KindRow
          key={kind.id}
          kind={kind}
          isOpen={open.includes(kind.id)}
          onPress={() => onOpen(toggled(open, kind.id))}
        />
      ))}
    </ScrollView>
  );
}

function Items({ query }: { query: string }) {
  const { t } = useLang("wastes");
  const items = useItems(query);
  return (
    <PagedList
      // A new search begins at the top.
      key={items.data?.[0]?.id}
      pages={items}
      renderItem={({ item }) => <Item item={item} />}
      skeleton={<SkeletonBone containerStyle={styles.bone} />}
      empty={t.text("sort.empty")}
    />
  );
}

function Item({ item: { name, bin, description, type_id = 0 } }: { item: WasteItem }) {
  return (
    <View style={[styles.item, LayoutStyles.get().fieldsContainer]}>
      <KindCard typeId={type_id}>
        <Text kind="strong">{capitalize(name)}</Text>
        <Text kind="body" colour="blueLight">
          {capitalize(bin?.name?.trim().toLowerCase())}
        </Text>
        {description && <Text kind="small">{description}</Text>}
      </KindCard>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 10 },
  clear: { position: "absolute", top: 16, right: 6 },
  kinds: { gap: 10, paddingTop: 6, paddingBottom: 40 },
  item: { marginBottom: 10 },
  bone: { height: 74, marginBottom: 10, marginHorizontal: 20, borderRadius: 10 },
});
