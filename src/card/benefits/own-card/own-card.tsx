import { pictures } from "@assets/pictures";
import { useEffect } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";
import { CardClock, CardStatus, HolderName, hasRequestedCard, isCardOnItsWay } from "@/card/holders";
import { Common } from "@/common";
import { useLang, useProfile } from "@/services/context";
import type { CardInfo, PersonRecord } from "@/services/session";
import { AppButton } from "@/ui/button/app-button";
import { Fact } from "@/ui/fact";
import { PullToRefresh } from "@/ui/list/pull-to-refresh";
import { QrCode } from "@/ui/qr-code";
import { useIsInSight, useScreen } from "@/ui/screen/use-screen";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { CardPhoto } from "../photo";
import { PullUp } from "../pull-up";
import { situationOf } from "./situation";

/** The resident's own card, or how to get one. */
export function OwnCard({ person }: { person: PersonRecord }) {
  const { t } = useLang("cards");
  const { reloadProfile } = useProfile();
  const { navigation } = useScreen();
  const { hasCard, notice, canApply } = situationOf(person);
  const { card_info: card } = person;
  const size = Common.scaleWidth * LayoutStyles.get().landscape66Multipler - 100;
  // The card may just have been handed out.
  const isExpected = useIsInSight() && isCardOnItsWay(person);
  useEffect(() => {
    if (isExpected) reloadProfile();
  }, [isExpected, reloadProfile]);
  return (
    <>
      <ScrollView
        contentContainerStyle={styles.page}
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh answer={{ data: person, refetch: () => reloadProfile() }} />}
      >
        <CardClock />
        {hasCard ? <QrCode text={card?.card_id} size={size} /> : <NoCard size={size} />}
        {notice ? (
          <Text kind="strong" colour={hasCard ? "yellow" : "red"} style={styles.notice}>
            {t.text(notice).toUpperCase()}
          </Text>
        ) : (
          !hasCard && <NotIssued person={person} />
        )}
        {canApply && (
          <AppButton
            text={t.text("submit_request")}
            onPress={() => navigation?.navigate("CardSubmitRequest")}
            style={styles.button}
          />
        )}
      </ScrollView>
      {hasCard && (
        <PullUp label={t.text("my")}>
          <Holder card={card} />
        </PullUp>
      )}
    </>
  );
}

/** Takes the place of the code: the state of the request for a card, or that there is no card yet. */
function NotIssued({ person }: { person: PersonRecord }) {
  const { t } = useLang("cards");
  return hasRequestedCard(person) ? (
    <CardStatus member={person} kind="entry" />
  ) : (
    <Text kind="entry">{t.text("not_received")}</Text>
  );
}

/** Takes the place of the code: a picture of the card. */
function NoCard({ size }: { size: number }) {
  return (
    <View style={[styles.plate, { width: size, height: size }]}>
      <Image source={pictures["card/resident"]} style={styles.picture} resizeMode="contain" aria-hidden />
    </View>
  );
}

function Holder({ card }: { card: CardInfo | undefined }) {
  const { t } = useLang("cards");
  return (
    <View style={styles.holder}>
      <HolderName colour="light">{card?.card_owner_name}</HolderName>
      <CardPhoto card={card} size={Common.scaleHeight > 600 ? 210 : 180} />
      <Fact label={t.text("number")} value={card?.card_id} kind="entry" style={styles.number} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: "center", gap: 20, paddingTop: 20, paddingBottom: 100 },
  notice: { paddingHorizontal: 30, textAlign: "center" },
  button: { width: 250, marginVertical: 0 },
  plate: { alignItems: "center", justifyContent: "center", borderRadius: 20, backgroundColor: "#ffffff" },
  picture: { width: "80%", height: "80%", opacity: 0.6 },
  holder: { alignItems: "center", gap: 30, paddingTop: 6, paddingBottom: 100 },
  number: { alignItems: "center", gap: 6 },
});
