import { useState } from "react";
import { useAttachments } from "./attachments";
import { Layer } from "./layer";
import { MessageList } from "./message-list";
import { MessageView } from "./message-view";
import type { Message } from "./messages";

/** The messages of an account. What is opened lies over the list, which keeps its place. */
export function Mailbox() {
  const [opened, setOpened] = useState<Message>();
  const attachments = useAttachments();
  return (
    <>
      <Layer isCovered={Boolean(opened)}>
        <MessageList onOpen={setOpened} />
      </Layer>
      {opened && (
        <MessageView
          key={opened.id}
          message={opened}
          attachments={attachments}
          // A late answer closes no other message.
          onClose={() => setOpened((now) => (now === opened ? undefined : now))}
        />
      )}
    </>
  );
}
