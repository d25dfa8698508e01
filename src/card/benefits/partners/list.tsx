import { pictures } from "@assets/pictures";
import { memo, useCallback } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { adjustImageQualitySource } from "@/services/display";
import { decodeCategoryFromList } from "@/services/markers";
import { filterUrlFromNbsp } from "@/services/text";
import { SkeletonBone } from "@/ui/answer/skeleton";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { PagedList } from "@/ui/list/paged-list";
import { onBlurredGround, PlaceholderImage } from "@/ui/picture/remote-image";
import { useScreen } from "@/ui/screen/use-screen";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { noFilter, type PartnerFilter } from "./filter";
import { OpenNow } from "./opening-hours-view";
import type { PartnerRecord } from "./partner";
import { usePartnerList } from "./queries";

interface Props {
  filter?: PartnerFilter;
  /** Only the partners with a star. */
  onlyFavourites?: boolean;
}

/** The partners that match the filter. */
export function PartnerList({ filter = noFilter, onlyFavourites }: Props) {
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  const partners = usePartnerList(filter, onlyFavourites);
  const open = useCallback(
    (partner: PartnerRecord) => navigation?.navigate("CardsPartner", { partner }),
    [navigation],
  );
  return (
    <PagedList
      pages={partners}
      renderItem={({ item }) => <PartnerCard partner={item} onOpen={open} />}
      skeleton={<SkeletonBone containerStyle={[styles.card, { width: cardWidth() }]} />}
      empty={t.text(onlyFavourites ? "no_fav_partners" : "no_matching")}
    />
  );
}

export const FavouritePartners = () => <PartnerList onlyFavourites />;

const HEIGHT = 170;
const cardWidth = () => LayoutStyles.get().fieldsContainer.width;

interface CardProps {
  partner: PartnerRecord;
  onOpen: (partner: PartnerRecord) => void;
}

const PartnerCard = memo(function PartnerCard({ partner, onOpen }: CardProps) {
  const { shapes } = useCurrentTheme().themeStyles;
  const { categoryPng } = decodeCategoryFromList(partner.categories);
  const ground = { backgroundColor: shapes.backgroundColorSemitransparent };
  const width = cardWidth();
  const image =
    partner.image && adjustImageQualitySource(filterUrlFromNbsp(partner.image), Common.imageQuality);
  return (
    <Pressable
      role="button"
      onPress={() => onOpen(partner)}
      style={[styles.card, { width, backgroundColor: shapes.white }]}
    >
      {image && (
        <PlaceholderImage
          // A logo has to be seen whole.
          source={partner.primary_image ? image : onBlurredGround(image, Math.round((750 * HEIGHT) / width))}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={[styles.category, ground]}>
        <Icon picture={categoryPng || pictures["menu/card-partners"]} style={styles.icon} />
      </View>
      <View style={[styles.bar, ground]}>
        <Text kind="strong" numberOfLines={2}>
          {partner.name}
        </Text>
        <OpenNow {...partner} isBrief />
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: { alignSelf: "center", height: HEIGHT, marginBottom: 20, borderRadius: 8, overflow: "hidden" },
  category: {
    position: "absolute",
    top: 0,
    right: 0,
    width: 56,
    height: 56,
    alignItems: "center",
    justifyContent: "center",
    borderBottomLeftRadius: 8,
  },
  icon: { width: 33, height: 33 },
  bar: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    minHeight: 60,
    // A screen reader reads the name first.
    flexDirection: "column-reverse",
    justifyContent: "center",
    paddingVertical: 6,
    paddingHorizontal: 14,
  },
});
