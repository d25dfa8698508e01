import { Busy } from "@/ui/answer/busy";
import { NothingCame } from "@/ui/answer/nothing-came";
import { askBeforeOpening, HtmlRenderer } from "@/ui/html";
import { useScreen } from "@/ui/screen/use-screen";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import { inLines } from "./catalogue";
import { useInformation } from "./queries";

/** A page of text. */
export function Information({ id }: { id: number }) {
  const { data: page, alert, refetch } = useInformation(id);
  const { name } = useScreen();
  if (!page) return alert ? <NothingCame text={alert} onRetry={refetch} /> : <Busy />;
  return (
    <>
      <Text kind="entry" role="heading" style={{ textAlign: "center" }}>
        {inLines(page.title)}
      </Text>
      <Separator />
      {/<br|<a|<strong/.test(page.content) ? (
        <HtmlRenderer html={page.content} setQuestion={askBeforeOpening(name)} />
      ) : (
        <Text kind="body">{page.content}</Text>
      )}
    </>
  );
}
