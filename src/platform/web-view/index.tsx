import { View } from "react-native";
import { isWebPage, type WebViewProps } from "./types";

/** The sandbox gives the page no origin, so that its scripts can't reach the app. */
export function WebView({ address, label, style, onLoad, onError }: WebViewProps) {
  return (
    <View style={style}>
      {isWebPage(address) && (
        <iframe
          src={address}
          title={label}
          sandbox="allow-scripts"
          onLoad={() => onLoad?.()}
          onError={onError}
          style={{ width: "100%", height: "100%", border: 0 }}
        />
      )}
    </View>
  );
}
