import { withoutNulls } from "@/services/values";
import {
  type Id,
  operators,
  type Provider,
  type SentVehicle,
  type SharedVehicle,
  type VehicleZone,
} from "./vehicles";

type Source = "mevo" | "mevo_stations" | "blinkee" | "zeved" | "quick" | "mobility4" | "tier";

/** What has changed about a vehicle since the last answer; for a new vehicle, its whole record. */
type Delta = SentVehicle & { delete?: unknown };

interface WholeSource {
  vehicles?: readonly SentVehicle[];
  /** Fields that all vehicles of the source share. */
  unified?: Partial<SentVehicle>;
  zones?: readonly VehicleZone[];
}

export type FeedReply = Partial<Record<Source, WholeSource | readonly Delta[]>> & { key?: Id };

export interface Operator {
  name: Id;
  title: string;
}

/** All vehicles that can be rented in the city. A `Fleet` never changes: each answer makes a new one. */
export class Fleet {
  readonly vehicles: readonly SharedVehicle[];

  constructor(
    /** Sent with the next request: it tells the city what the app knows already. */
    readonly key: Id | undefined,
    readonly operators: readonly Operator[],
    readonly sources: ReadonlyMap<Source, HeldSource>,
    readonly nextKey: number,
  ) {
    this.vehicles = [...sources.values()].flatMap(({ vehicles }) => [...vehicles.values()]);
  }
}

interface HeldSource {
  vehicles: ReadonlyMap<string, SharedVehicle>;
  unified?: Partial<SentVehicle>;
}

interface Rule {
  /** The fields that an update may change, besides the place. */
  changes: readonly string[];
  /** Adds fields to a new vehicle, besides those that were `sent` and those that the whole source shares. */
  complete?: (vehicle: SentVehicle, source: WholeSource, sent: SentVehicle) => Partial<SentVehicle>;
  /** Without a title, the source has several operators, and each vehicle names its own. */
  title?: string;
  name?: Id;
}

const usual = ["range", "locationName", "powerSourcePercentage"];
const inCity = [1, 2, operators.ecoshare, operators.dott].map(String);

const rules: Record<Source, Rule> = {
  mevo: {
    title: "Mevo",
    changes: ["range"],
    complete: (bike) => ({ ...linkedTo(bike), model: bike.type === "bycicle" ? "Bike" : "e-Bike" }),
  },
  mevo_stations: {
    title: "Mevo",
    name: operators.mevo,
    changes: ["cnt", "is_renting", "is_returning", "has"],
    complete: (station) => linkedTo(station),
  },
  blinkee: { title: "Blinkee", changes: usual, complete: (_, { zones }) => ({ zones }) },
  zeved: {
    changes: usual,
    complete: ({ providerId, displayIdentifier }) =>
      Number(providerId) === operators.dott ? { plates: displayIdentifier, model: "Dott Hulajnoga" } : {},
  },
  quick: {
    title: "Quick",
    changes: usual,
    complete: ({ providerVehicleId }) => ({ plates: String(providerVehicleId), model: "Quick" }),
  },
  mobility4: {
    title: "4Mobility",
    changes: usual,
    complete: ({ provider }, _, sent) => ({ provider: { ...sent.provider, ...provider } }),
  },
  tier: { title: "Tier", changes: ["powerSourcePercentage"] },
};

const order = Object.keys(rules) as Source[];

/** The link opens the operator's app at this vehicle. */
function linkedTo({ provider, providerVehicleId: id }: SentVehicle): { provider?: Provider } {
  const { appAndroidLink: link, appAndroidLink2: other } = provider ?? {};
  return {
    provider: {
      ...provider,
      appAndroidLink: link && `${link}${id}`,
      appAndroidLink2: other && `${other}${id}`,
    },
  };
}

/**
 * The fleet after an answer. The first answer has all vehicles, later ones only the changes. `undefined` if it has
 * neither.
 */
export function fleetAfter(reply: FeedReply, before?: Fleet): Fleet | undefined {
  if (!order.some((name) => reply?.[name])) return;
  let nextKey = before?.nextKey ?? 0;
  const known = [...(before?.operators ?? [])];
  const sources = new Map<Source, HeldSource>();
  for (const name of order) {
    const held = before?.sources.get(name);
    const source = merge(rules[name], reply[name], held, () => nextKey++);
    sources.set(name, source);
    for (const vehicle of source.vehicles.values()) introduce(known, rules[name], vehicle);
  }
  const fleet = new Fleet(reply.key, known, sources, nextKey);
  return before || fleet.vehicles.length > 0 ? fleet : undefined;
}

function merge(
  rule: Rule,
  sent: FeedReply[Source],
  held: HeldSource | undefined,
  newKey: () => number,
): HeldSource {
  const whole: WholeSource = isList(sent) ? {} : (sent ?? {});
  const items: readonly Delta[] = isList(sent) ? sent : (whole.vehicles ?? []);
  // A source that is missing from a full answer has no vehicles any more; a source with a list of `vehicles` has only
  // those.
  const isChange = isList(sent) || (sent && !whole.vehicles);
  const vehicles = new Map(isChange ? held?.vehicles : undefined);
  const unified = held?.unified ?? (whole.unified && withoutNulls(whole.unified));
  for (const item of items.map(withoutNulls)) {
    if (!rule.title && !inCity.includes(String(item.providerId))) continue;
    const id = rule.title ? String(item.providerVehicleId) : `${item.providerId} ${item.providerVehicleId}`;
    const known = vehicles.get(id);
    if (item.delete) vehicles.delete(id);
    else if (known) vehicles.set(id, { ...known, ...placeIn(item), ...changesIn(item, rule.changes) });
    else if (item.latitude && item.longitude) {
      const vehicle = { ...item, ...unified };
      vehicles.set(id, {
        ...vehicle,
        ...rule.complete?.(vehicle, whole, item),
        lat: Number(item.latitude),
        lng: Number(item.longitude),
        key: newKey(),
      });
    }
  }
  return { vehicles, unified };
}

const isList = (sent: FeedReply[Source]): sent is readonly Delta[] => Array.isArray(sent);

const placeIn = ({ latitude, longitude }: Delta) => ({
  ...(latitude && { lat: Number(latitude) }),
  ...(longitude && { lng: Number(longitude) }),
});

/** Zero is a change too: the last bike has gone, or the battery is flat. */
const changesIn = (item: Delta, names: readonly string[]) =>
  Object.fromEntries(
    Object.entries(item).filter(([name, value]) => names.includes(name) && value !== undefined),
  );

function introduce(known: Operator[], rule: Rule, { providerId, provider }: SharedVehicle) {
  const name = rule.name ?? providerId;
  if (name === undefined || known.some((operator) => String(operator.name) === String(name))) return;
  known.push({ name, title: rule.title ?? provider?.name ?? "" });
}
