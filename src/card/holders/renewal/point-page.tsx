import { useLang } from "@/services/context";
import { isSameId } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { ThanksPicture } from "@/ui/picture/thanks-picture";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { PointChooser } from "../apply/request/point-chooser";
import { usePickupPoints } from "../apply/request/queries";
import type { PageProps } from "./form";
import { Notice } from "./notice";
import { RenewalPage } from "./page";

/** Where the card will be collected. */
export function PointPage({ person, form }: PageProps) {
  const { t } = useLang("cards");
  const points = usePickupPoints(person.person_id);
  const chosen = points.data?.find(({ id }) => isSameId(id, form.values.point));
  return (
    <RenewalPage
      mayGoOn={Boolean(chosen)}
      onNext={() => form.end(t.text("submit.submitted.title"))}
      label={t.text("submit.point.submit")}
    >
      <Text kind="title">{`${t.text("submit.point.title")}:`}</Text>
      <Awaited answer={points}>
        {(entries) => (
          <PointChooser points={entries} chosen={chosen} onChoose={(id) => form.set({ point: id })} />
        )}
      </Awaited>
      <Notice text={t.text("submit.point.alert")} />
    </RenewalPage>
  );
}

/** Says that nothing was sent, so that no resident waits for a card. */
export function NothingSent() {
  const { t } = useLang("cards");
  const { leave } = useScreen();
  return (
    <RenewalPage onNext={leave} label={t.text("submit.submitted.button")}>
      <Text kind="title">{t.text("submit.submitted.title")}</Text>
      <Notice text={t.text("submit.submitted.not_sent")} />
      <ThanksPicture />
    </RenewalPage>
  );
}
