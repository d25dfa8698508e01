import { useState } from "react";
import { Pages } from "@/ui/pages";
import { FocusedPage } from "@/ui/screen/focus";
import { useAttachments } from "./attachments";
import { LetterForm } from "./letter-form";
import { MessageList } from "./message-list";
import { MessageView } from "./message-view";
import type { Folder, Message } from "./messages";

/** A letter that is being written: a new one, or a reply. */
interface Letter {
  answered?: Message;
}

/** The messages of an account. An open message lies over the list, which keeps its place; a letter lies over both. */
export function Mailbox() {
  const [folder, setFolder] = useState<Folder>("received");
  const [opened, setOpened] = useState<Message>();
  const [letter, setLetter] = useState<Letter>();
  const attachments = useAttachments();
  // A late answer must not close another message that was opened meanwhile.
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
      {letter && (
        <FocusedPage>
          <LetterForm answered={letter.answered} onClose={closeLetter} onSent={showSent} />
        </FocusedPage>
      )}
    </Pages>
  );
}
