import { type MapViewProps, MapView as PlatformMap } from "@/platform/map";
import { useIsInSight } from "../screen/use-screen";

/** A map. While something lies over it, the phone doesn't go on finding the user's position, which costs much power. */
export function MapView({ showsUserLocation, ...props }: MapViewProps) {
  const isInSight = useIsInSight();
  return <PlatformMap {...props} showsUserLocation={showsUserLocation && isInSight} />;
}
