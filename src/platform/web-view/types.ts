import type { StyleProp, ViewStyle } from "react-native";

export interface WebViewProps {
  /** A page on the web: only http and https are shown. */
  address: string;
  /** What the page is, for screen readers. */
  label: string;
  style?: StyleProp<ViewStyle>;
  /** What the page's viewport element is to say, in place of the page's own. A browser's frame has none. */
  viewport?: string;
  /** The page is there; a browser's frame doesn't tell its title. */
  onLoad?: (title?: string) => void;
  onError?: () => void;
}

export const isWebPage = (address: string) => /^https?:\/\//i.test(address);
