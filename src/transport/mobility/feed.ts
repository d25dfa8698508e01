import { from, id, list, maybe, type Read, type Reader, record } from "@/services/replies";
import { givenIn, type Id } from "@/services/values";
import {
  operators,
  type Provider,
  type SentVehicle,
  type SharedVehicle,
  shared,
  vehicle,
  zones,
} from "./vehicles";

interface SentSource {
  vehicles: SentVehicle[];
  /** These are only the changes since the last answer; for a new vehicle, its whole record. */
  isChange: boolean;
  unified?: Partial<SentVehicle>;
  zones?: SentVehicle["zones"];
}

const whole = from(
  record({}, { vehicles: list(vehicle), unified: shared, zones }),
  (source): SentSource => ({ ...source, isChange: false }),
);
const changes = from(list(vehicle), (vehicles): SentSource => ({ vehicles, isChange: true }));

const source: Reader<SentSource | undefined> = maybe((sent, faults) => {
  const isWhole = ["vehicles", "unified"].some((name) => name in Object(sent));
  return (isWhole ? whole : changes)(sent, faults);
});

export const feed = record(
  {},
  {
    key: id,
    mevo: source,
    mevo_stations: source,
    blinkee: source,
    zeved: source,
    quick: source,
    mobility4: source,
    tier: source,
  },
);
export interface FeedReply extends Read<typeof feed> {}

type Source = Exclude<keyof FeedReply, "key">;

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
  /** Adds fields to a new vehicle, besides its `own` and those that the whole source shares. */
  complete?: (vehicle: SentVehicle, source: SentSource, own?: Provider) => Partial<SentVehicle>;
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
    complete: ({ provider }, _, own) => ({ provider: { ...own, ...givenIn(provider) } }),
  },
  tier: { title: "Tier", changes: ["powerSourcePercentage"] },
};

const order = Object.keys(rules) as Source[];

/** The link opens the operator's app at this vehicle. */
function linkedTo({ provider, providerVehicleId: id }: SentVehicle): Partial<SentVehicle> {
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
  if (!order.some((name) => reply[name])) return;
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
  sent: SentSource | undefined,
  held: HeldSource | undefined,
  newKey: () => number,
): HeldSource {
  // A source that is missing from an answer has no vehicles any more.
  const vehicles = new Map(sent?.isChange ? held?.vehicles : undefined);
  const unified = held?.unified ?? (sent?.unified && givenIn(sent.unified));
  for (const item of sent?.vehicles ?? []) {
    if (!rule.title && !inCity.includes(String(item.providerId))) continue;
    const id = rule.title ? String(item.providerVehicleId) : `${item.providerId} ${item.providerVehicleId}`;
    const known = vehicles.get(id);
    const { latitude, longitude } = item;
    if (item.delete) vehicles.delete(id);
    else if (known)
      vehicles.set(id, {
        ...known,
        lat: latitude || known.lat,
        lng: longitude || known.lng,
        ...changesIn(item, rule.changes),
      });
    else if (sent && latitude && longitude) {
      const own = item.provider;
      // There are thousands, so their records aren't copied.
      const vehicle = Object.assign(item, unified, { lat: latitude, lng: longitude, key: newKey() });
      vehicles.set(id, Object.assign(vehicle, rule.complete?.(vehicle, sent, own)));
    }
  }
  return { vehicles, unified };
}

/** Zero is a change too: the last bike has gone, or the battery is flat. */
const changesIn = (item: SentVehicle, names: readonly string[]) =>
  Object.fromEntries(Object.entries(givenIn(item)).filter(([name]) => names.includes(name)));

function introduce(known: Operator[], rule: Rule, { providerId, provider }: SharedVehicle) {
  const name = rule.name ?? providerId;
  if (name === undefined || known.some((operator) => String(operator.name) === String(name))) return;
  known.push({ name, title: rule.title ?? provider?.name ?? "" });
}
