import { openLink } from "@/services/links";
import { HtmlRenderer } from "@/ui/html";

/** A text from the school, which may have markup. Links open at once; nothing else loads before it is tapped. */
export const SchoolText = ({ html }: { html: string }) => (
  <HtmlRenderer html={html} loadsOnTap setQuestion={(_text, _title, address) => openLink(address)} />
);
