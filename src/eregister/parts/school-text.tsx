import { openLink } from "@/services/links";
import { HtmlRenderer } from "@/ui/html";

/** A text from the school, which may have markup. Links open at once; frames load only after the user has agreed. */
export const SchoolText = ({ html }: { html: string }) => (
  <HtmlRenderer html={html} keepsFramesClosed setQuestion={(_text, _title, address) => openLink(address)} />
);
