import type { CustomBlockRenderer } from "@native-html/render";
import { type ReactNode, useState } from "react";
import { ImageBackground, Pressable, StyleSheet, View, type ViewStyle } from "react-native";
import { settings } from "@/common";
import { WebView } from "@/platform/web-view";
import { useCurrentTheme, useLang } from "@/services/context";
import { filterUrlFromNbsp } from "@/services/text";
import { Icon } from "../icon";
import { outOfReach } from "../screen/out-of-reach";
import { useScreen } from "../screen/use-screen";
import { Text } from "../text";
import { askBeforeOpening } from "./ask";
import { useHost } from "./host";
import { PlaySign } from "./play-sign";
import { tileStyle } from "./tile";

interface TileProps {
  address: string;
  style: ViewStyle;
  label?: string;
}

/** Another site's page inside a text. It can't be used there: a press asks whether to open it. */
export const Frame: CustomBlockRenderer = ({ tnode: { attributes } }) => {
  const { src, title, later } = attributes;
  const { loadsOnTap } = useHost().current;
  if (!src) return null;
  const address = filterUrlFromNbsp(src);
  const tile = { address, style: tileStyle(attributes), label: title };
  if (loadsOnTap) return <Sign {...tile} site={siteOf(address)} />;
  if (address.includes(`//${settings.videoSite}`)) return <VideoSite {...tile} />;
  // Its pages show only to people who are signed in there.
  if (address.includes(settings.socialSite)) return <Sign {...tile} site={settings.socialSite} />;
  return later ? <Sign {...tile} site={siteOf(address)} /> : <Page {...tile} />;
};

/** The host of an address. A user name before "@" may look like a host, and is left out. */
const siteOf = (address: string) => /^[a-z]+:\/\/(?:[^/\\?#]*@)?([^/\\?#]*)/i.exec(address)?.[1];

function VideoSite({ address, style, label }: TileProps) {
  const { t } = useLang("alerts");
  const host = useHost();
  const { shapes } = useCurrentTheme().themeStyles;
  const [video = ""] = address.split("embed/").slice(1).join("embed/").split("?");
  const title = t.text("HTML_RENDERER_VIDEO_OPEN_QUESTION_TITLE");
  return (
    <Pressable
      role="button"
      aria-label={label || title}
      onPress={() => host.current.setQuestion?.(t.text("HTML_RENDERER_VIDEO_OPEN_QUESTION"), title, address)}
    >
      <ImageBackground
        source={{ uri: `${settings.videoStills}/vi/${encodeURIComponent(video)}/0.jpg` }}
        resizeMode="cover"
        style={[style, styles.video, { backgroundColor: shapes.backgroundDarker }]}
      >
        <PlaySign width={70} height={48} />
      </ImageBackground>
    </Pressable>
  );
}

/** Shows the name of a site in place of its page. */
function Sign({ site, ...props }: TileProps & { site?: string }) {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <LinkTile {...props}>
      <View style={[styles.sign, { backgroundColor: shapes.semitransparentBorder }]}>
        <Icon picture="common/external" style={styles.icon} />
        <Text colour="light" style={styles.site}>
          {site}
        </Text>
      </View>
    </LinkTile>
  );
}

function Page(props: TileProps) {
  const [hasFailed, setFailed] = useState(false);
  // Android's web view shows no PDF files.
  const isDocument = /\.pdf([?#]|$)/i.test(props.address);
  if (hasFailed || isDocument) return <Sign {...props} site={siteOf(props.address)} />;
  return (
    <LinkTile {...props}>
      <WebView
        address={props.address}
        label={props.label || props.address}
        style={StyleSheet.absoluteFill}
        viewport="width=width, initial-scale=0.5, maximum-scale=0.5, user-scalable=2.0"
        onError={() => setFailed(true)}
      />
    </LinkTile>
  );
}

/** Makes one link of all of it: no touch reaches the page inside. */
function LinkTile({ address, style, label, children }: TileProps & { children: ReactNode }) {
  const { t } = useLang("alerts");
  const { name } = useScreen();
  const host = useHost();
  const open = () => {
    const { loadsOnTap, setQuestion } = host.current;
    const ask = loadsOnTap ? askBeforeOpening(name) : setQuestion;
    ask?.(address, t.text("HTML_RENDERER_LINK_OPEN_QUESTION_TITLE"), address);
  };
  return (
    <View style={style}>
      <View style={StyleSheet.absoluteFill} {...outOfReach(true)}>
        {children}
      </View>
      <Pressable role="link" aria-label={label || address} style={StyleSheet.absoluteFill} onPress={open} />
    </View>
  );
}

const styles = StyleSheet.create({
  video: { alignItems: "center", justifyContent: "center", marginTop: 10 },
  sign: { flex: 1, alignItems: "center", justifyContent: "center", gap: 12 },
  icon: { width: 32, height: 32 },
  site: { fontSize: 16 },
});
