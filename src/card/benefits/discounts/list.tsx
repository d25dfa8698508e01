import { memo, useCallback, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { openLink } from "@/services/links";
import type { Read } from "@/services/replies";
import { preparePhoneNumber } from "@/services/text";
import { toggled } from "@/services/values";
import { AppButton } from "@/ui/button/app-button";
import { IconButton } from "@/ui/button/icon-button";
import { HtmlRenderer } from "@/ui/html";
import { PagedList } from "@/ui/list/paged-list";
import { useScreen } from "@/ui/screen/use-screen";
import { Separator } from "@/ui/separator";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import type { PartnerFilter } from "../partners/filter";
import { OpeningHoursView } from "../partners/opening-hours-view";
import { DiscountCard, DiscountSkeleton } from "./card";
import { Coupon } from "./coupon";
import type { listedDiscount } from "./listed";
import { useDiscounts } from "./queries";

type Listed = Read<typeof listedDiscount>;

/** The partners' discounts that the filter lets through. */
export function DiscountsList({ filter }: { filter: PartnerFilter }) {
  const { t } = useLang("cards");
  /** Kept here, so that discounts stay open while they are scrolled out of sight. */
  const [open, setOpen] = useState<readonly Listed["id"][]>([]);
  const toggle = useCallback((id: Listed["id"]) => setOpen((before) => toggled(before, id)), []);
  const { width } = LayoutStyles.get().fieldsContainer;
  return (
    <PagedList
      pages={useDiscounts(filter)}
      extraData={open}
      renderItem={({ item }) => (
        <ListedDiscount discount={item} width={width} isOpen={open.includes(item.id)} onToggle={toggle} />
      )}
      skeleton={<DiscountSkeleton />}
      empty={t.text("no_matching")}
    />
  );
}

interface Props {
  discount: Listed;
  width: number;
  isOpen: boolean;
  onToggle: (id: Listed["id"]) => void;
}

const ListedDiscount = memo(function ListedDiscount({ discount, width, isOpen, onToggle }: Props) {
  return (
    <View style={[styles.row, { width }]}>
      <DiscountCard
        discount={discount}
        partner={discount.partner}
        width={width}
        isOpen={isOpen}
        onPress={() => onToggle(discount.id)}
      >
        <Details discount={discount} />
      </DiscountCard>
    </View>
  );
});

function Details({ discount }: { discount: Listed }) {
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  const { partner } = discount;
  const phone = partner.phone || discount.phone;
  const openPartner = (showOnMap: boolean) =>
    navigation?.navigate("CardsPartner", { partner: { id: partner.id }, showOnMap });
  return (
    <>
      <View style={styles.head}>
        <Text kind="strong" colour="light" style={styles.name}>
          {discount.name}
        </Text>
        <IconButton
          icon="common/phone"
          label={t.text("acc_call")}
          disabled={!phone}
          onPress={() => void openLink(`tel:${preparePhoneNumber(phone)}`)}
        />
        <IconButton
          icon="common/location"
          label={t.text("acc_onmap")}
          disabled={!partner.location}
          onPress={() => openPartner(true)}
        />
      </View>
      <OpeningHoursView {...partner} />
      <Separator />
      <Text kind="heading">{`${t.text("discount_descr")}:`}</Text>
      <HtmlRenderer html={discount.description_ex || discount.stripped} />
      <Coupon discount={discount.id} known={discount.coupon} />
      <AppButton
        text={t.text("open_partner").toUpperCase()}
        onPress={() => openPartner(false)}
        style={styles.button}
      />
      {discount.rules_stripped && (
        <>
          <Separator />
          <Text kind="heading">{`${t.text("agreement1")}:`}</Text>
          <HtmlRenderer html={discount.rules} />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: "center", marginBottom: 20 },
  head: { flexDirection: "row", alignItems: "center", gap: 8 },
  name: { flex: 1 },
  button: { marginVertical: 0 },
});
