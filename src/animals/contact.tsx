import { ScrollView, StyleSheet, View } from "react-native";
import { Common, settings } from "@/common";
import { sayServiceIsOff } from "@/services/location";
import { ContactLine } from "@/ui/contact-line";
import { MapInPage } from "@/ui/map/map-in-page";
import { useScreen } from "@/ui/screen/use-screen";
import { wayTo } from "@/ui/screen/way";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import { useStatic } from "./statics";

/** The shelter's address, phone numbers and place on the map. */
export function ShelterContact() {
  const { name } = useScreen();
  const contact = useStatic("animals_contact");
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
        {contact.adopt?.map((text) => (
          <Text key={text} kind="body">
            {text}
          </Text>
        ))}
        <Separator />
        <Text kind="heading" style={styles.centred}>
          {contact.map_title}
        </Text>
      </View>
      <MapInPage
        place={{
          latitude: Number.parseFloat(`${contact.lat}`),
          longitude: Number.parseFloat(`${contact.lng}`),
        }}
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
