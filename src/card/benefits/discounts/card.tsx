import { pictures } from "@assets/pictures";
import type { ReactNode } from "react";
import { ImageBackground, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { decodeCategoryFromList } from "@/services/markers";
import { SkeletonBone } from "@/ui/answer/skeleton";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Card } from "@/ui/list/card";
import { LayoutStyles, sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import type { PartnerRecord } from "../partners/partner";
import { type DiscountRecord, worthOf } from "./discount";

interface Props {
  discount: DiscountRecord;
  partner: PartnerRecord;
  width: number;
  isOpen: boolean;
  onPress: () => void;
  /** Shown while the discount is open. */
  children: ReactNode;
}

const height = () => (433 / 1024) * (Common.scaleWidth * LayoutStyles.get().landscape66Multipler - 60);

/** A discount: what it is worth, and at which partner. A tap opens it, the next one closes it. */
export function DiscountCard({ discount, partner, width, isOpen, onPress, children }: Props) {
  const { t } = useLang("cards");
  const { discountBg, categoryPng } = decodeCategoryFromList(partner.categories);
  const { text, isNumber } = worthOf(discount.discount);
  const validity = discount.not_expiring
    ? t.text("unlimited")
    : discount.expires_at && `${t.text("valid_to")} ${discount.expires_at}`;
  return (
    <Card style={[styles.card, { width }]}>
      <Pressable role="button" aria-expanded={isOpen} onPress={onPress}>
        <ImageBackground
          source={discountBg || pictures["placeholder/event"]}
          style={{ minHeight: height() }}
          imageStyle={sharedStyles.both100}
          resizeMode="cover"
        >
          <View style={styles.worth}>
            <View style={styles.texts}>
              <Text weight="semibold" style={[styles.value, !isNumber && styles.words]} numberOfLines={2}>
                {text}
              </Text>
              <Text weight="semibold" style={[styles.value, styles.words]} numberOfLines={3}>
                {partner.name}
              </Text>
            </View>
            {categoryPng && <Icon picture={categoryPng} style={styles.icon} tintColor="#ffffff" />}
          </View>
          {validity && (
            <Text kind="small" style={styles.validity}>
              {validity.toUpperCase()}
            </Text>
          )}
        </ImageBackground>
      </Pressable>
      {isOpen && (
        <Pressable onPress={onPress} focusable={false} accessible={false} style={styles.body}>
          {children}
        </Pressable>
      )}
    </Card>
  );
}

export const DiscountSkeleton = () => (
  <SkeletonBone
    containerStyle={[styles.card, LayoutStyles.get().fieldsContainer, styles.listed, { height: height() }]}
  />
);

const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: "hidden" },
  listed: { marginBottom: 20 },
  worth: {
    flexGrow: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: 20,
  },
  texts: { flex: 1, gap: 4 },
  value: { fontSize: 26, lineHeight: 32, color: "#ffffff" },
  words: { fontSize: 17, lineHeight: 22 },
  icon: { width: 50, height: 50 },
  validity: {
    paddingVertical: 6,
    textAlign: "center",
    color: "#ffffff",
    backgroundColor: "rgba(0, 0, 0, 0.25)",
  },
  body: { gap: 16, padding: 16 },
});
