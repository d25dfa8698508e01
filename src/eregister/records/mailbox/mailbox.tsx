import { useState } from "react";
import { Pages } from "@/ui/pages";
import { useAttachments } from "./attachments";
import { LetterForm } from "./letter-form";
import { MessageList } from "./message-list";
import { MessageView } from "./message-view";
import type { Folder, Message } from "./messages";

/** Something to be written: an answer, or a letter of its own. */
interface Letter {
  answered?: Message;
}

/** The messages of an account. What is opened lies over the list, which keeps its place, and a letter over both. */
export function Mailbox() {
  const [folder, setFolder] = useState<Folder>("received");
  const [opened, setOpened] = useState<Message>();
  const [letter, setLetter] = useState<Letter>();
  const attachments = useAttachments();
  // A late answer closes no other message, and no other letter.
  const closeMessage = () => setOpened((now) => (now === opened ? undefined : now));
  const closeLetter = () => setLetter((now) => (now === letter ? undefined : now));
  const showSent = () => {
    closeLetter();
    setFolder("sent");
  };
  return (
    <Pages>
      <MessageList folder={folder} onFolder={setFolder} onOpen={setOpened} onWrite={() => setLetter({})} />
      {opened && (
        <MessageView
          key={opened.id}
          message={opened}
          attachments={attachments}
          onReply={(answered) => setLetter({ answered })}
          onClose={closeMessage}
        />
      )}
      {letter && <LetterForm answered={letter.answered} onClose={closeLetter} onSent={showSent} />}
    </Pages>
  );
}
