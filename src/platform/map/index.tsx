import { lazy, Suspense } from "react";
import { View } from "react-native";
import type { MapViewProps } from "./types";

export type * from "./types";

/** The map library is half as large as the app, so it is loaded with the first map. */
const BrowserMap = lazy(() => import("./browser-map"));

export function MapView(props: MapViewProps) {
  return (
    <Suspense fallback={<View style={props.style} />}>
      <BrowserMap {...props} />
    </Suspense>
  );
}
