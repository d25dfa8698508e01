import type { StyleProp, ViewStyle } from "react-native";

export interface WebViewProps {
  /** Only http and https pages are shown. */
  address: string;
  /** The name of the page, for screen readers. */
  label: string;
  style?: StyleProp<ViewStyle>;
  /** Replaces the content of the page's viewport element. Not in a browser. */
  viewport?: string;
  /** Called when the page has loaded; in a browser without its title. */
  onLoad?: (title?: string) => void;
  onError?: () => void;
}

export const isWebPage = (address: string) => /^https?:\/\//i.test(address);
