import { loadable } from "@/ui/loadable";

/** One file, since what two files share would be in the one that every start loads. */
const load = () => import("./parts");

export const TransportCars = loadable(async () => ({ default: (await load()).TransportCars }));
