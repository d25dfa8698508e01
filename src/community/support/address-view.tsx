import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { sayServiceIsOff } from "@/services/location";
import { getClusterMarkerImages } from "@/services/markers";
import { type LatLng, MapTypeButton, MapView, OwnLocationButton, regionAt, useMapControls } from "@/ui/map";
import { useScreen } from "@/ui/screen/use-screen";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import { dialled, type Offer, placeOf, webAddress } from "./catalogue";
import { useAddress } from "./offers";

const ZOOM = 16;

/** Where the institution behind an offer is, and how to reach it. */
export function AddressView({ offer }: { offer: Offer }) {
  const { t } = useLang("wspiera");
  const { institution } = offer;
  const place = placeOf(institution);
  const { phone, email, webSite } = institution;
  return (
    <>
      <Text kind="entry" role="heading" style={styles.title}>
        {offer.name}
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
          <PlaceMap place={place} label={institution.name} />
        </>
      )}
    </>
  );
}

interface RowProps {
  label: "address" | "phone" | "email" | "website";
  text: string;
  /** What a touch opens in another app. */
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
    <View style={styles.row}>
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

function PlaceMap({ place, label }: { place: LatLng; label: string }) {
  const { name } = useScreen();
  const { map, type, own } = useMapControls(regionAt(place, ZOOM));
  const marker = {
    id: "place",
    coordinate: place,
    pictures: [{ source: getClusterMarkerImages(true) }],
    label,
  };
  const sayLocationIsOff = () =>
    sayServiceIsOff("WSPIERA_MAP_SERVICE_LOCATION_ERROR", "wspiera-map-service-location", name);
  return (
    <View style={[styles.map, { height: (Common.scaleHeight - 150) / 2 }]}>
      <MapView {...map} style={StyleSheet.absoluteFill} label={label} markers={[marker]} />
      <MapTypeButton small {...type} style={{ top: 20 }} />
      <OwnLocationButton small {...own} onServiceOff={sayLocationIsOff} style={{ top: 60 }} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: "center" },
  row: { gap: 4 },
  link: { minHeight: 30, textDecorationLine: "underline" },
  map: { borderRadius: 10, overflow: "hidden" },
});
