import { Image } from "expo-image";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { useLang } from "@/services/context";
import { capitalize } from "@/services/text";
import { Separator } from "@/ui/separator";
import { SheetHead } from "@/ui/sheet";
import { Text } from "@/ui/text";
import { AppLink, type Fact, Facts, Panel, PlaceRow } from "./panel";
import { getCarImage } from "./pictures";
import { isStation, operatorOf, operators, type SharedVehicle } from "./vehicles";

/** The height at first. Some operators send less data. */
const heights: Partial<Record<number, number>> = {
  [operators.quick]: 207,
  [operators.blinkee]: 160,
  [operators.tier]: 195,
  [operators.mevo]: 180,
};

function heightFor({ providerId, locationName }: SharedVehicle) {
  const operator = operatorOf(providerId);
  return operator === operators.ecoshare && !locationName ? 175 : (heights[operator] ?? 213);
}

interface Props {
  vehicle: SharedVehicle;
  onHide: () => void;
}

/** A vehicle: its model, price and range, and a button for its operator's app. */
export function VehiclePanel({ vehicle, onHide }: Props) {
  const { t } = useLang("transport");
  const { provider, locationName, plates } = vehicle;
  const model = modelOf(vehicle, t);
  return (
    <Panel
      label={model || provider?.name || ""}
      start={heightFor(vehicle)}
      above={portraitAbove()}
      onHide={onHide}
    >
      <Portrait vehicle={vehicle} />
      <SheetHead>
        <Text kind="entry" role="heading" style={styles.model}>
          {model || " "}
        </Text>
        <PlaceRow place={locationName} sign={plates} />
        <Separator />
        <Facts facts={pricesOf(vehicle, t)} />
        <AppLink provider={provider} />
      </SheetHead>
      <Facts facts={propertiesOf(vehicle, t)} />
    </Panel>
  );
}

/** Operators name some models in one language only. */
export const modelOf = ({ model = "" }: Pick<SharedVehicle, "model">, t: Translator<"transport">) =>
  model
    .replace(/Hulajnoga/i, t.text("scooter"))
    .replace("e-Bike", t.text("e_bike"))
    .replace("Bike", t.text("bike"));

/** The short name for a screen reader. */
export function nameOf(vehicle: SharedVehicle, t: Translator<"transport">) {
  const model = modelOf(vehicle, t);
  const name = vehicle.provider?.name ?? "";
  return model.toLowerCase().includes(name.toLowerCase()) ? model : `${name} ${model}`;
}

/** The label of a marker, for vehicles and stations. */
export const labelOf = (vehicle: SharedVehicle, t: Translator<"transport">) =>
  isStation(vehicle)
    ? `${t.text("mevo_stations.title")} ${vehicle.address ?? vehicle.name ?? ""}: ${vehicle.cnt ?? 0}`
    : nameOf(vehicle, t);

const portraitAbove = () => 0.3 * Common.scaleWidth;

function Portrait({ vehicle }: { vehicle: SharedVehicle }) {
  const { image, providerId } = vehicle;
  const own = getCarImage(vehicle);
  const isAlwaysShown = [operators.tier, operators.mevo].includes(operatorOf(providerId));
  const source = own ?? (image ? { uri: image } : undefined);
  if (!source || !(image || isAlwaysShown)) return null;
  const width = Common.scaleWidth * 0.5;
  return (
    <View style={[styles.portrait, { top: -portraitAbove() }]}>
      <Image
        source={source}
        style={[{ width, height: (width * 7) / 12 }, !own && styles.photo]}
        contentFit={own ? "contain" : "cover"}
        accessible={false}
      />
    </View>
  );
}

const isPaid = (price = "0") => Number(price) !== 0;

/** The prices as the operator writes them. "Free" is shown for the start and the ride. */
function pricesOf(vehicle: SharedVehicle, t: Translator<"transport">): Fact[] {
  const { startPrice, stopPrice, drivingPrice, movementPrice, delayPrice, kmPrice } = vehicle;
  const aMinute = `zł/${t.text("min")}`;
  const isOnePrice = movementPrice === delayPrice;
  const [start, ride, stop] = (["start", "ride", "stop"] as const).map((name) => t.text(`acc_facts.${name}`));
  return [
    startPrice && { icon: "sign/price-start", text: `${startPrice} zł`, name: start },
    isPaid(stopPrice) && { icon: "sign/price-stop", text: `${stopPrice} zł`, name: stop },
    drivingPrice && { icon: "sign/price-hour", text: `${drivingPrice} ${aMinute}`, name: ride },
    isPaid(movementPrice) && {
      icon: isOnePrice ? "sign/price-hour" : "sign/price-move",
      text: `${movementPrice} ${aMinute}`,
      name: ride,
    },
    isPaid(delayPrice) &&
      !isOnePrice && { icon: "sign/price-delay", text: `${delayPrice} ${aMinute}`, name: stop },
    isPaid(kmPrice) && { icon: "sign/price-drive", text: `${kmPrice} zł/${t.text("km")}` },
  ].filter((fact): fact is Fact => Boolean(fact));
}

function propertiesOf(vehicle: SharedVehicle, t: Translator<"transport">): Fact[] {
  const { gearbox, range, rangeBattery, powerSourcePercentage, fuelType } = vehicle;
  const battery = t.text("acc_facts.battery");
  return [
    gearbox && { icon: "sign/gearbox", text: capitalize(t.word("gearboxes", gearbox.toLowerCase())) },
    range && { icon: "sign/range", text: `~${range} ${t.text("km")}`, name: t.text("acc_facts.range") },
    rangeBattery && { icon: "sign/battery", text: `~${rangeBattery} ${t.text("km")}`, name: battery },
    powerSourcePercentage && { icon: "sign/battery", text: `~${powerSourcePercentage} %`, name: battery },
    fuelType && { icon: "sign/engine", text: capitalize(t.word("engines", fuelType.toLowerCase())) },
  ].filter((fact): fact is Fact => Boolean(fact));
}

const styles = StyleSheet.create({
  model: { minHeight: 30, paddingTop: 2 },
  // Stands on the upper edge of the panel, beside the handle.
  portrait: { position: "absolute", right: 0, pointerEvents: "none" },
  photo: { borderRadius: 10, backgroundColor: "#ffffff" },
});
