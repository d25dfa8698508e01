import type { PictureName } from "@assets/pictures";
import { useCallback, useDeferredValue, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import type { Id } from "@/services/values";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { PagedList } from "@/ui/list/paged-list";
import { Pages } from "@/ui/pages";
import { Back } from "@/ui/screen/use-screen";
import { EDGE, sharedStyles } from "@/ui/styles";
import { TabStrip } from "@/ui/tab-strip";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { renewList, unreadMessages, usePupil } from "../../pupil";
import { FilterPanel, type Picker } from "./filter-panel";
import { LabelPicker } from "./labels";
import { MessageRow, MessageRowSkeleton } from "./message-row";
import { countOf, type Folder, type Message, type MessageFilter } from "./messages";
import { isKnownAsRead, useMessages } from "./queries";
import { ReceiverPicker } from "./receivers";
import { WriteButton } from "./write-button";

const folders: readonly { key: Folder; icon?: PictureName }[] = [
  { key: "received" },
  { key: "sent" },
  { key: "trash", icon: "common/trash" },
];

interface Props {
  folder: Folder;
  onFolder: (folder: Folder) => void;
  onOpen: (message: Message) => void;
  onWrite: () => void;
}

/** The folders, and the messages of the chosen one. */
export function MessageList({ folder, onFolder, onOpen, onWrite }: Props) {
  const { t } = useLang("edziennik");
  const { client } = usePupil();
  const [filter, setFilter] = useState<MessageFilter>({});
  /** The filter that is being edited, while its panel is open. */
  const [edited, edit] = useState<MessageFilter>();
  const [picker, pick] = useState<Picker>();
  const messages = useMessages(folder, filter);
  // Follows a moment later: a new list may ask for the next page at once, and has to get that of its own messages.
  const listKey = useDeferredValue(`${folder} ${filter.key}`);
  const [opened, setOpened] = useState<ReadonlySet<Id>>(new Set());

  const tabs = folders.map(({ key, icon }) => ({ key, icon, title: t.text(key) }));
  const choose = (chosen: Folder) => {
    if (chosen === folder && !messages.isFetching) messages.refetch();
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
    <Pages>
      <View style={sharedStyles.container}>
        <TabStrip tabs={tabs} chosen={folder} onChoose={choose} />
        <FilterSwitch
          isOpen={Boolean(edited)}
          count={countOf(filter)}
          onPress={() => edit(edited ? undefined : filter)}
        />
        <Pages>
          <View style={sharedStyles.container}>
            <View style={styles.search}>
              <TextField
                value={filter.key ?? ""}
                placeholder={t.text("find_message")}
                onChange={(key) => setFilter({ ...filter, key })}
              />
            </View>
            <PagedList
              key={listKey}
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
          </View>
          {edited && (
            <>
              <Back onBack={() => edit(undefined)} />
              <FilterPanel filter={edited} onChange={edit} onPick={pick} onApply={apply} />
            </>
          )}
        </Pages>
      </View>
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
    </Pages>
  );
}

interface SwitchProps {
  isOpen: boolean;
  /** How many filters are active, since they can make a folder look empty. */
  count: number;
  onPress: () => void;
}

function FilterSwitch({ isOpen, count, onPress }: SwitchProps) {
  const { t } = useLang("edziennik");
  const text = t.text(isOpen ? "close_filters" : "filter");
  return (
    <Pressable role="button" aria-expanded={isOpen} onPress={onPress} style={styles.switch}>
      <Text kind="body" colour={count > 0 ? "blueLight" : undefined}>
        {count > 0 ? `${text} (${count})` : text}
      </Text>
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
  search: { paddingHorizontal: EDGE },
});
