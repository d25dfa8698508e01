import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { PagedList } from "@/ui/paged-list";
import { TabStrip } from "@/ui/tab-strip";
import { TextField } from "@/ui/text-field";
import { useSettled } from "@/ui/use-settled";
import { type Id, renewUnreadMessages, usePupil } from "../../pupil";
import { MessageRow, MessageRowSkeleton } from "./message-row";
import type { Folder, Message, MessageFilter } from "./messages";
import { useMessages } from "./queries";

const folders = ["received", "sent", "trash"] as const;

/** The folders, and what the chosen one holds. */
export function MessageList({ onOpen }: { onOpen: (message: Message) => void }) {
  const { t } = useLang("edziennik");
  const { dataset } = usePupil();
  const [folder, setFolder] = useState<Folder>("received");
  const [filter, setFilter] = useState<MessageFilter>({});
  const messages = useMessages(folder, useSettled(filter));
  const [opened, setOpened] = useState<ReadonlySet<Id>>(new Set());

  const choose = (chosen: Folder) => {
    if (messages.isLoading || messages.isFetchingNextPage) return;
    if (chosen === folder) messages.refetch();
    setFolder(chosen);
  };
  const open = (message: Message) => {
    setOpened(new Set([...opened, message.id]));
    onOpen(message);
  };
  const refetch: typeof messages.refetch = (options) => {
    renewUnreadMessages(dataset);
    return messages.refetch(options);
  };
  return (
    <View style={styles.page}>
      <TabStrip
        tabs={folders.map((one) => ({ key: one, title: t.text(one) }))}
        chosen={folder}
        onChoose={choose}
      />
      <View style={styles.search}>
        <TextField placeholder={t.text("find_message")} onChange={(key) => setFilter({ ...filter, key })} />
      </View>
      <PagedList
        key={folder}
        pages={{ ...messages, refetch }}
        renderItem={({ item }) => (
          <MessageRow message={item} isRead={item.isRead || opened.has(item.id)} onPress={() => open(item)} />
        )}
        extraData={opened}
        skeleton={<MessageRowSkeleton />}
        empty={t.text("no_messages")}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { marginTop: 6, paddingHorizontal: 16 },
});
