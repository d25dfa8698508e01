import { openLink } from "@/services/links";
import { HtmlRenderer } from "@/ui/html";

/** What somebody at school has written, with the markup that it may have. Its links open at once. */
export const SchoolText = ({ html }: { html: string }) => (
  <HtmlRenderer html={html} keepsFramesClosed setQuestion={(_text, _title, address) => openLink(address)} />
);
