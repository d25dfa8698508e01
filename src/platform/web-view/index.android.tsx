import { View } from "react-native";
import { WebView as NativeWebView } from "react-native-webview";
import { isWebPage, type WebViewProps } from "./types";

const setViewport = (content: string) => `
  const viewport = document.createElement("meta");
  viewport.name = "viewport";
  viewport.content = ${JSON.stringify(content)};
  document.head.appendChild(viewport);
  true;`;

/** Blocks redirects to other apps, which the phone would open by default. */
const stayOnTheWeb = ({ url }: { url: string }) => isWebPage(url) || url === "about:blank";

export function WebView({ address, label, style, viewport, onLoad, onError }: WebViewProps) {
  return (
    <View style={style}>
      {isWebPage(address) && (
        <NativeWebView
          source={{ uri: address }}
          accessibilityLabel={label}
          scalesPageToFit={false}
          // Otherwise a page could read the position without asking. For the camera, see patches/README.md.
          geolocationEnabled={false}
          injectedJavaScript={viewport && setViewport(viewport)}
          onLoad={({ nativeEvent }) => onLoad?.(nativeEvent.title)}
          onError={onError}
          onHttpError={onError}
          originWhitelist={["*"]}
          onShouldStartLoadWithRequest={stayOnTheWeb}
        />
      )}
    </View>
  );
}
