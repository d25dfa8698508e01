import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import type { PartnerRecord } from "../partners/partner";
import { DiscountCard } from "./card";
import { Coupon } from "./coupon";
import type { DiscountRecord } from "./discount";

/** All discounts of one partner, side by side. */
export function PartnerDiscounts({ partner }: { partner: PartnerRecord }) {
  const { t } = useLang("cards");
  const [open, setOpen] = useState<DiscountRecord["id"]>();
  if (partner.benefits.length === 0) return null;
  const width = Common.scaleWidth * LayoutStyles.get().landscape66Multipler - 60;
  return (
    <>
      <Text kind="heading">{t.text("discounts")}</Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={styles.discounts}
      >
        {partner.benefits.map((discount) => (
          <DiscountCard
            key={discount.id}
            discount={discount}
            partner={partner}
            width={width}
            isOpen={discount.id === open}
            onPress={() => setOpen(discount.id === open ? undefined : discount.id)}
          >
            <Coupon discount={discount.id} />
            <Passage title={t.text("discount_descr")} text={discount.stripped} />
            <Passage title={t.text("agreement1")} text={discount.rules_stripped} />
          </DiscountCard>
        ))}
      </ScrollView>
    </>
  );
}

function Passage({ title, text }: { title: string; text: string | undefined }) {
  if (!text?.trim()) return null;
  return (
    <>
      <Text kind="strong">{`${title}:`}</Text>
      <Text kind="body">{text.trim()}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0, marginHorizontal: -20 },
  discounts: { alignItems: "flex-start", gap: 15, paddingHorizontal: 20 },
});
