import { Image, StyleSheet } from "react-native";
import type { CardInfo } from "@/services/session";
import { Icon } from "@/ui/icon";
import { Private } from "@/ui/private";
import { isIssued } from "./own-card/situation";

/** The photo of an issued card, or an icon where there is none. */
export function CardPhoto({ card, size }: { card: CardInfo | undefined; size: number }) {
  const photo = isIssued(card) && card?.card_photo;
  return (
    <Private style={[styles.plate, { width: size, height: size }, !photo && styles.empty]}>
      {photo ? (
        <Image
          source={{ uri: `data:image/png;base64,${photo}` }}
          style={styles.photo}
          resizeMode="contain"
          alt={card?.card_owner_name ?? ""}
        />
      ) : (
        <Icon picture="placeholder/photo" style={styles.sign} />
      )}
    </Private>
  );
}

const styles = StyleSheet.create({
  plate: {
    alignItems: "center",
    justifyContent: "center",
  },
  empty: { borderRadius: 8, backgroundColor: "rgba(148, 239, 253, 0.1)" },
  photo: { width: "100%", height: "100%" },
  sign: { width: 40, height: 40 },
});
