import { StyleSheet, View } from "react-native";
import { SignedIn } from "@/account";
import { Common } from "@/common";
import { api } from "@/services/api";
import { isDone } from "@/services/ask";
import { useCurrentTheme, useLang } from "@/services/context";
import { flag, from, record, text } from "@/services/replies";
import type { PersonRecord } from "@/services/session";
import type { Id } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { AppButton } from "@/ui/button/app-button";
import { useForm } from "@/ui/form";
import { useDelivery } from "@/ui/form/use-delivery";
import { useIsThere, useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import type { CouponState } from "./discount";
import { showReceivedCoupon, useCoupon } from "./queries";

const FAILED = "CARDS_PARTNER_DISCOUNT_COUPON_RECEIVE_NETWORK_FAILED_ERROR";
const UNKNOWN = "CARDS_PARTNER_DISCOUNT_COUPON_RECEIVE_NETWORK_UKNOWN_ERROR";

interface Props {
  discount: Id;
  /** What the city has said about the coupon together with the discount. */
  known?: CouponState;
}

/** The coupon for a discount. Guests see none. */
export const Coupon = (props: Props) => (
  <SignedIn guest={<View />}>{(person) => <OwnCoupon {...props} person={person} />}</SignedIn>
);

function OwnCoupon({ discount, known, person: { person_id = "" } }: Props & { person: PersonRecord }) {
  const { t } = useLang("cards");
  const { blueBorderColor } = useCurrentTheme().themeStyles.shapes;
  const { leave } = useScreen();
  const isThere = useIsThere();
  const answer = useCoupon(discount, person_id, known);
  /** Kept outside the component: closing and opening the discount can't use up a second coupon. */
  const form = useForm(`Coupon ${discount}`, {});

  const deliver = useDelivery(form, {
    // A code that came by itself meanwhile is on show, and doesn't count as a new one.
    async find(_, shown: string | undefined) {
      const { data, isError } = await answer.refetch();
      if (isError) return;
      // The partner may give everybody the same code.
      const isNew = data?.last_coupon_code !== shown || !data?.is_available;
      return data?.last_coupon_code && isNew ? data : null;
    },
    onDone(received: CouponState) {
      form.end();
      showReceivedCoupon(discount, received);
    },
  });
  const receive = async () => {
    const problem = await deliver({
      clue: answer.data?.last_coupon_code,
      send: () => api.cards.discounts.receiveCoupon({ benefitId: discount, personId: person_id }),
      alerts: [FAILED, UNKNOWN],
      read: from(
        record({ status: flag }, { coupon_code: text }),
        ({ status, coupon_code: code }) =>
          isDone(status, 1) && (code ? { is_available: false, last_coupon_code: code } : undefined),
      ),
    });
    if (!problem) return;
    // The coupon may have been received before. This shows it.
    if (problem.why === "refused") answer.refetch();
    // The reply was unreadable, so the state shown here may be out of date too.
    const isOutOfDate = problem.alert === t.text(UNKNOWN, "alerts");
    Common.setAlert({ alert: problem.alert, onAlertClose: () => isOutOfDate && isThere() && leave() });
  };

  return (
    <Awaited answer={answer}>
      {({ is_available, last_coupon_code: code }) => (
        <>
          {is_available && (
            <AppButton
              text={t.text("pick_discount").toUpperCase()}
              mode="blue.red"
              loading={form.isSending}
              onPress={() => form.send(receive)}
              style={styles.button}
            />
          )}
          {code && (
            <Text
              kind="heading"
              selectable
              aria-live="polite"
              style={[styles.code, { borderColor: blueBorderColor }]}
            >
              {code}
            </Text>
          )}
        </>
      )}
    </Awaited>
  );
}

const styles = StyleSheet.create({
  button: { marginVertical: 0 },
  code: {
    paddingVertical: 12,
    borderWidth: 1,
    borderStyle: "dashed",
    borderRadius: 12,
    textAlign: "center",
    letterSpacing: 2,
  },
});
