import type { PictureName } from "@assets/pictures";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import type { TextKey } from "@/i18n";
import { useCurrentTheme, useLang } from "@/services/context";
import { usePictureSource } from "@/services/display";
import { openLink } from "@/services/links";
import { setStored, useStoredIds } from "@/services/stored-ids";
import { filterUrlFromNbsp, preparePhoneNumber, prepareUrl } from "@/services/text";
import { IconButton } from "@/ui/button/icon-button";
import { HtmlRenderer } from "@/ui/html";
import { PicturePager } from "@/ui/picture/picture-pager";
import { PageTitle } from "@/ui/screen/page-title";
import { DistanceText, showWayTo, useDistance } from "@/ui/screen/way";
import { Separator } from "@/ui/separator";
import { SheetHead } from "@/ui/sheet";
import { Text } from "@/ui/text";
import { PartnerDiscounts } from "../discounts/of-partner";
import { OpeningHoursView } from "./opening-hours-view";
import type { PartnerRecord } from "./partner";

interface Props {
  partner: PartnerRecord;
}

/**
 * Whether a partner has a star, and the button for it. The button does nothing until the phone has read the stored
 * stars.
 */
export function useStar({ id }: Pick<PartnerRecord, "id">) {
  const { t } = useLang("common");
  const ids = useStoredIds("FAVORITES_PARTNERS");
  const isOn = Boolean(ids?.includes(String(id)));
  return {
    icon: isOn ? "common/star-filled" : "common/star",
    label: t.text(isOn ? "acc_favs_rem" : "acc_favs_add"),
    isOn,
    disabled: !ids,
    onPress: () => void setStored("FAVORITES_PARTNERS", id, !isOn),
  } as const;
}

/** The sheet over the map with the partner that was tapped. */
export function PartnerPanel({ partner }: Props) {
  const { t } = useLang("cards");
  const distance = useDistance(partner.location);
  const star = useStar(partner);
  return (
    <View style={styles.panel}>
      <SheetHead>
        <View style={styles.top}>
          <View style={styles.name}>
            <Heading partner={partner} />
          </View>
          <IconButton
            icon="common/external"
            label={t.text("acc_location", "common")}
            disabled={!partner.address}
            onPress={() => showWayTo(partner.address ?? "")}
          />
        </View>
      </SheetHead>
      <Photos partner={partner} />
      <DistanceText distance={distance} />
      <Contacts partner={partner} first={{ ...star, text: "fav" }} />
      <About partner={partner} />
      <PartnerDiscounts partner={partner} />
    </View>
  );
}

interface DetailsProps extends Props {
  distance: number | undefined;
  onMap: () => void;
}

/** The same on the partner's own page, with a way to the map. */
export function PartnerDetails({ partner, distance, onMap }: DetailsProps) {
  const { t } = useLang("cards");
  return (
    <View style={styles.panel}>
      <Heading partner={partner} isOfPage />
      <DistanceText distance={distance} />
      <Contacts
        partner={partner}
        first={{
          text: "location",
          icon: "common/location",
          label: t.text("location"),
          disabled: !partner.location,
          onPress: onMap,
        }}
      />
      <About partner={partner} />
      <PartnerDiscounts partner={partner} />
    </View>
  );
}

const Heading = ({ partner, isOfPage = false }: Props & { isOfPage?: boolean }) => (
  <View style={styles.heading}>
    <PageTitle kind="heading" isOnShow={isOfPage} numberOfLines={2}>
      {partner.name}
    </PageTitle>
    <OpeningHoursView {...partner} />
  </View>
);

export function Photos({ partner: { photos } }: Props) {
  const sourceOf = usePictureSource();
  if (photos.length === 0) return null;
  return (
    <View style={styles.photos}>
      <PicturePager
        sources={photos.map((address) => sourceOf(filterUrlFromNbsp(address)))}
        width={Common.scaleWidth}
        height={240}
      />
    </View>
  );
}

interface Action {
  text: TextKey<"cards">;
  icon: PictureName;
  label?: string;
  disabled: boolean;
  onPress: () => void;
}

/** Phone, e-mail, website and the like. What a partner doesn't offer is grey. */
function Contacts({ partner, first }: Props & { first: Action }) {
  const { t } = useLang("cards");
  const { phone, www, pricelist_url, email } = partner;
  const link = (text: Action["text"], icon: PictureName, value = "", addressOf = prepareUrl): Action => ({
    text,
    icon,
    disabled: !value,
    onPress: () => void openLink(addressOf(value)),
  });
  const actions = [
    first,
    link("call", "common/phone", phone, (number) => `tel:${preparePhoneNumber(number)}`),
    link("www", "menu/language", www),
    link("price1", "menu/discounts", pricelist_url),
    link("email", "common/mail", email, (address) => `mailto:${address}`),
  ];
  const { buttonColors } = useCurrentTheme().themeStyles;
  // On the narrowest phones the longest words would touch each other.
  const fontSize = Common.scaleWidth < 360 ? 10 : 11;
  return (
    <>
      <Separator />
      <View style={styles.contacts}>
        {actions.map(({ text, icon, label, disabled, onPress }) => {
          const colour = disabled ? buttonColors.disabledGray : buttonColors.icons;
          return (
            <View key={text} style={styles.contact}>
              <IconButton
                icon={icon}
                label={label ?? t.text(text)}
                tintColor={colour}
                disabled={disabled}
                onPress={onPress}
                style={[styles.circle, { borderColor: colour }]}
              />
              <Text colour={disabled ? "gray" : "light"} style={[styles.caption, { fontSize }]} aria-hidden>
                {t.text(text)}
              </Text>
            </View>
          );
        })}
      </View>
      <Separator />
    </>
  );
}

function About({ partner }: Props) {
  const { t } = useLang("cards");
  if (!partner.description) return null;
  return (
    <>
      <Text kind="heading">{t.text("partner_descr")}</Text>
      <HtmlRenderer html={partner.description} />
    </>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16, paddingHorizontal: 20, paddingBottom: 60 },
  top: { flexDirection: "row", alignItems: "flex-start", gap: 10, paddingBottom: 12 },
  name: { flex: 1 },
  heading: { gap: 4 },
  photos: { marginLeft: -20 },
  contacts: { flexDirection: "row", marginHorizontal: -12 },
  contact: { flex: 1, alignItems: "center", gap: 6 },
  circle: { borderWidth: 1, borderRadius: 22 },
  caption: { lineHeight: 14 },
});
