import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { sayServiceIsOff } from "@/services/location";
import type { LatLng } from "@/ui/map";
import { MapInPage } from "@/ui/map/map-in-page";
import { usePlaceControls } from "@/ui/map/place-map";
import { useScreen } from "@/ui/screen/use-screen";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import { dialled, type Institution, placeOf, webAddress } from "./catalogue";
import { useAddress } from "./offers";

/** The address and the contact data of an institution. */
export function AddressView({ title, institution }: { title: string; institution: Institution }) {
  const { t } = useLang("wspiera");
  const place = placeOf(institution);
  const { phone, email, webSite } = institution;
  return (
    <>
      <Text kind="entry" role="heading" style={styles.title}>
        {title}
      </Text>
      <Separator />
      <Row label="address" text={useAddress()(institution)} />
      {phone && (
        <Row
          label="phone"
          text={phone}
          scheme="tel:"
          address={dialled(phone)}
          error="WSPIERA_INSTITUTION_PHONE_ERROR"
        />
      )}
      {email && (
        <Row
          label="email"
          text={email}
          scheme="mailto:"
          address={email}
          error="WSPIERA_INSTITUTION_EMAIL_ERROR"
        />
      )}
      {webSite && (
        <Row
          label="website"
          text={webSite}
          address={webAddress(webSite)}
          error="WSPIERA_INSTITUTION_URL_ERROR"
        />
      )}
      {place && (
        <>
          <Text kind="body" colour="blueLight">
            {t.text("map")}
          </Text>
          <Where place={place} institution={institution.name} />
        </>
      )}
    </>
  );
}

interface RowProps {
  label: "address" | "phone" | "email" | "website";
  text: string;
  /** Opens in another app when tapped. */
  address?: string;
  scheme?: string;
  error?:
    | "WSPIERA_INSTITUTION_PHONE_ERROR"
    | "WSPIERA_INSTITUTION_EMAIL_ERROR"
    | "WSPIERA_INSTITUTION_URL_ERROR";
}

function Row({ label, text, address, scheme = "", error }: RowProps) {
  const { t } = useLang("wspiera");
  const { setAlert } = useScreen();
  const open = async () => {
    if (!address || !error || (await openLink(scheme + address))) return;
    setAlert({ alert: t.text(error, "alerts") + address });
  };
  return (
    <View>
      <Text kind="body" colour="blueLight">
        {t.text(label)}
      </Text>
      <Text
        kind="body"
        role={address ? "link" : undefined}
        onPress={address ? open : undefined}
        style={address ? styles.link : undefined}
      >
        {text}
      </Text>
    </View>
  );
}

function Where({ place, institution }: { place: LatLng; institution: string }) {
  const { name } = useScreen();
  return (
    <View style={styles.map}>
      <MapInPage
        place={place}
        name={institution}
        height={(Common.scaleHeight - 150) / 2}
        controls={usePlaceControls(place)}
        onServiceOff={() =>
          sayServiceIsOff("WSPIERA_MAP_SERVICE_LOCATION_ERROR", "wspiera-map-service-location", name)
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: "center" },
  // Makes links tall enough for a thumb, without moving them away from their labels.
  link: { marginVertical: -11, paddingVertical: 11, textDecorationLine: "underline" },
  map: { borderRadius: 10, overflow: "hidden" },
});
