import { useState } from "react";
import { useAttachments } from "./attachments";
import { Layer } from "./layer";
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
    <>
      <Layer isCovered={Boolean(opened || letter)}>
        <MessageList folder={folder} onFolder={setFolder} onOpen={setOpened} onWrite={() => setLetter({})} />
      </Layer>
      {opened && (
        <Layer isCovered={Boolean(letter)}>
          <MessageView
            key={opened.id}
            message={opened}
            attachments={attachments}
            onReply={(answered) => setLetter({ answered })}
            onClose={closeMessage}
          />
        </Layer>
      )}
      {letter && <LetterForm answered={letter.answered} onClose={closeLetter} onSent={showSent} />}
    </>
  );
}
