import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { sharePage } from "@/services/share";
import { NothingCame } from "@/ui/answer/nothing-came";
import { SkeletonBone } from "@/ui/answer/skeleton";
import { CloseButton, RoundButton } from "@/ui/button/round-button";
import { PlaceMap } from "@/ui/map/place-map";
import { screen } from "@/ui/screen";
import { LongPage } from "@/ui/screen/long-page";
import { Back, useScreen } from "@/ui/screen/use-screen";
import { useDistance } from "@/ui/screen/way";
import { sharedStyles } from "@/ui/styles";
import { PartnerDetails, Photos, useStar } from "./partners/details";
import { sayLocationIsOff } from "./partners/messages";
import type { PartnerRecord } from "./partners/partner";
import { usePartner } from "./partners/queries";

export default screen("CardsPartner", ({ partner, showOnMap }) => {
  const { backgroundColor } = useCurrentTheme().themeStyles.shapes;
  const { leave } = useScreen();
  return (
    <View style={[sharedStyles.container, { backgroundColor }]}>
      {partner?.id ? (
        <Page key={partner.id} id={partner.id} startsOnMap={showOnMap} onClose={leave} />
      ) : (
        <CloseButton onPress={leave} />
      )}
    </View>
  );
});

interface Props {
  id: PartnerRecord["id"];
  startsOnMap?: boolean;
  onClose: () => void;
}

function Page({ id, startsOnMap = false, onClose }: Props) {
  const { t, lang } = useLang("common");
  const { name } = useScreen();
  const { data: partner, alert, refetch } = usePartner(id, lang.title);
  const distance = useDistance(partner?.location);
  const [map, setMap] = useState<"first" | "opened" | undefined>(startsOnMap ? "first" : undefined);
  const closeMap = () => setMap(undefined);
  if (map && partner?.location)
    return (
      <>
        {/* Who came for the map goes back to the list. */}
        <Back onBack={closeMap} isOpen={map === "opened"} />
        <PlaceMap
          name={partner.name}
          address={partner.address}
          location={partner.location}
          distance={distance}
          onClose={closeMap}
          onServiceOff={() => sayLocationIsOff(name)}
        />
      </>
    );
  const isMissing = !partner && alert;
  return (
    <LongPage>
      <View style={[styles.buttons, partner?.photos.length ? styles.overPhotos : styles.inRow]}>
        <RoundButton icon="common/close" label={t.text("back")} onPress={onClose} />
        {partner && <Buttons partner={partner} />}
      </View>
      <View style={!partner?.photos.length && styles.belowButtons}>
        {isMissing && <NothingCame text={alert} onRetry={refetch} />}
        {partner && !Common.forceSkeletons ? (
          <>
            <View style={styles.photos}>
              <Photos partner={partner} />
            </View>
            <PartnerDetails partner={partner} distance={distance} onMap={() => setMap("opened")} />
          </>
        ) : (
          !isMissing && <Skeleton />
        )}
      </View>
    </LongPage>
  );
}

function Buttons({ partner }: { partner: PartnerRecord }) {
  const { t } = useLang("common");
  const share = () => sharePage(partner.www || partner.name, partner.name);
  return (
    <>
      <RoundButton {...useStar(partner)} />
      <RoundButton icon="common/share" label={t.text("acc_share")} onPress={share} />
    </>
  );
}

const Skeleton = () => (
  <View style={styles.skeleton} aria-busy>
    {[240, 24, 16, 70, 24, 120].map((height, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they never change
      <SkeletonBone key={index} containerStyle={{ height }} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  belowButtons: { paddingTop: 80 },
  photos: { paddingLeft: 20, marginBottom: 16 },
  buttons: { position: "absolute", top: 20, right: 15, gap: 20, zIndex: 1 },
  overPhotos: { flexDirection: "column" },
  inRow: { flexDirection: "row-reverse" },
  skeleton: { gap: 20, padding: 20 },
});
