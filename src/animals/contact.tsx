import { ScrollView, StyleSheet, View } from "react-native";
import { Common, settings } from "@/common";
import { useFixedText } from "@/services/fixed-text";
import { sayServiceIsOff } from "@/services/location";
import { list, number, record, text } from "@/services/replies";
import { ContactLine } from "@/ui/contact-line";
import { MapInPage } from "@/ui/map/map-in-page";
import { useScreen } from "@/ui/screen/use-screen";
import { wayTo } from "@/ui/screen/way";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";

const shelter = record(
  {},
  {
    lat: number,
    lng: number,
    title: text,
    location: text,
    phone: text,
    email: text,
    adopt_title: text,
    adopt: list(text),
    map_title: text,
  },
);

/** The shelter's address, phone numbers and place on the map. */
export function ShelterContact() {
  const { name } = useScreen();
  const contact = useFixedText("animals_contact", shelter);
  if (!contact) return null;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.texts}>
        <Text kind="title" style={styles.centred}>
          {contact.title}
        </Text>
        <ContactLine icon="common/location" link={contact.location && wayTo(contact.location)}>
          {contact.location}
        </ContactLine>
        <ContactLine icon="common/phone" link={`tel:${settings.shelter.phone}`}>
          {contact.phone}
        </ContactLine>
        <ContactLine icon="common/mail" link={`mailto:${settings.shelter.email}`}>
          {contact.email}
        </ContactLine>
        <Separator />
        <Text kind="heading" style={styles.centred}>
          {contact.adopt_title}
        </Text>
        {contact.adopt.map((paragraph) => (
          <Text key={paragraph} kind="body">
            {paragraph}
          </Text>
        ))}
        <Separator />
        <Text kind="heading" style={styles.centred}>
          {contact.map_title}
        </Text>
      </View>
      <MapInPage
        place={{ latitude: contact.lat ?? Number.NaN, longitude: contact.lng ?? Number.NaN }}
        name={contact.title}
        height={(Common.scaleHeight - 100) / 2}
        onServiceOff={() =>
          sayServiceIsOff("ANIMALS_MAP_SERVICE_LOCATION_ERROR", "animals-map-service-location", name)
        }
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 54 },
  texts: { gap: 12, padding: 20 },
  centred: { textAlign: "center" },
});
