import { useCallback, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Icon } from "@/ui/icon";
import { PagedList } from "@/ui/paged-list";
import { Pressable } from "@/ui/pressable";
import { TabStrip } from "@/ui/tab-strip";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { useSettled } from "@/ui/use-settled";
import { type Id, renewList, unreadMessages, usePupil } from "../../pupil";
import { FilterPanel, type Picker } from "./filter-panel";
import { LabelPicker } from "./labels";
import { Layer } from "./layer";
import { MessageRow, MessageRowSkeleton } from "./message-row";
import type { Folder, Message, MessageFilter } from "./messages";
import { isKnownAsRead, useMessages } from "./queries";
import { ReceiverPicker } from "./receivers";
import { WriteButton } from "./write-button";

const folders = ["received", "sent", "trash"] as const;

interface Props {
  folder: Folder;
  onFolder: (folder: Folder) => void;
  onOpen: (message: Message) => void;
  onWrite: () => void;
}

/** The folders, and what the chosen one holds. */
export function MessageList({ folder, onFolder, onOpen, onWrite }: Props) {
  const { t } = useLang("edziennik");
  const { client } = usePupil();
  const [filter, setFilter] = useState<MessageFilter>({});
  /** The filter that is being put together, while its panel is open. */
  const [edited, edit] = useState<MessageFilter>();
  const [picker, pick] = useState<Picker>();
  const messages = useMessages(folder, useSettled(filter));
  const [opened, setOpened] = useState<ReadonlySet<Id>>(new Set());

  const choose = (chosen: Folder) => {
    if (messages.isLoading || messages.isFetchingNextPage) return;
    if (chosen === folder) messages.refetch();
    onFolder(chosen);
  };
  const open = useCallback(
    (message: Message) => {
      setOpened((before) => new Set([...before, message.id]));
      onOpen(message);
    },
    [onOpen],
  );
  const renew = () => {
    renewList(client, unreadMessages);
    return messages.renew();
  };
  const apply = (applied: MessageFilter) => {
    setFilter(applied);
    edit(undefined);
  };
  return (
    <>
      <Layer isCovered={Boolean(picker)}>
        <TabStrip
          tabs={folders.map((one) => ({ key: one, title: t.text(one) }))}
          chosen={folder}
          onChoose={choose}
        />
        <FilterSwitch isOpen={Boolean(edited)} onPress={() => edit(edited ? undefined : filter)} />
        {edited && <FilterPanel filter={edited} onChange={edit} onPick={pick} onApply={apply} />}
        <Layer isCovered={Boolean(edited)}>
          <View style={styles.search}>
            <TextField
              value={filter.key ?? ""}
              placeholder={t.text("find_message")}
              onChange={(key) => setFilter({ ...filter, key })}
            />
          </View>
          <PagedList
            key={folder}
            pages={{ ...messages, renew }}
            renderItem={({ item }) => (
              <MessageRow
                message={item}
                isRead={item.isRead || opened.has(item.id) || isKnownAsRead(client, item)}
                onOpen={open}
              />
            )}
            extraData={opened}
            skeleton={<MessageRowSkeleton />}
            empty={t.text("no_messages")}
          />
          <WriteButton onPress={onWrite} />
        </Layer>
      </Layer>
      {edited && picker === "labels" && (
        <LabelPicker
          chosen={edited.labels ?? []}
          onChange={(labels) => edit({ ...edited, labels })}
          onClose={() => pick(undefined)}
        />
      )}
      {edited && picker === "respondents" && (
        <ReceiverPicker
          chosen={edited.respondents ?? []}
          onChange={(respondents) => edit({ ...edited, respondents })}
          onClose={() => pick(undefined)}
        />
      )}
    </>
  );
}

function FilterSwitch({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) {
  const { t } = useLang("edziennik");
  return (
    <Pressable role="button" aria-expanded={isOpen} onPress={onPress} style={styles.switch}>
      <Text kind="body">{t.text(isOpen ? "close_filters" : "filter")}</Text>
      <Icon picture="common/filter" style={styles.icon} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  switch: {
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: 10,
    paddingHorizontal: 20,
  },
  icon: { width: 22, height: 22 },
  search: { paddingHorizontal: 16 },
});
