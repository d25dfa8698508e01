import { fonts } from "@assets/fonts";
import RenderHTML, {
  type CustomBlockRenderer,
  type Document,
  defaultHTMLElementModels,
  type Element,
  HTMLContentModel,
  isDomElement,
  type Node,
  type RenderHTMLProps,
} from "@native-html/render";
import { useMemo } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { Text } from "../text";
import { Frame } from "./frame";
import { HostContext, type HtmlHost, useLatest } from "./host";
import { List } from "./list";
import { Picture } from "./picture";
import { prepareHtml } from "./prepare";
import { VideoTile } from "./video-tile";

interface Props extends HtmlHost {
  html?: string | null;
  /** The look of the text and of the box around it. */
  style?: StyleProp<ViewStyle & Pick<TextStyle, "fontFamily" | "fontSize" | "color" | "textAlign">>;
}

/** Shows HTML from a server in the app's look. Nothing in it runs, and nothing leaves the app unasked. */
export function HtmlRenderer({ html, style, ...host }: Props) {
  const latest = useLatest(host);
  const { theme, themeStyles } = useCurrentTheme();
  const { t, lang } = useLang("alerts");
  const { fontFamily, fontSize, color, textAlign, ...box } = StyleSheet.flatten(style) ?? {};

  // biome-ignore lint/correctness/useExhaustiveDependencies: the theme's name stands for its colours
  const tree = useMemo(() => {
    if (!html) return null;
    const size = fontSize ?? Common.tools.getFontSizeDecoded(Common.fontSize);
    const { fontColors } = themeStyles;
    const base = {
      color: (color as string) ?? fontColors.light,
      fontFamily: fontFamily ?? "overpasslight",
      fontSize: size,
      lineHeight: 1.3 * size,
      textAlign,
    };
    // Most titles and questions have no markup; a list of them draws much faster without the renderer.
    if (!/[<&]/.test(html)) return <Text style={base}>{html.replace(/[ \t\r\n]+/g, " ").trim()}</Text>;
    const openLink = (_: unknown, address: string) =>
      latest.current.setQuestion?.(address, t.text("HTML_RENDERER_LINK_OPEN_QUESTION_TITLE"), address);
    return (
      <RenderHTML
        {...facility}
        source={{ html: prepareHtml(html, lang.title) }}
        contentWidth={Common.scaleWidth}
        baseStyle={base}
        tagsStyles={{
          body: { fontSize: size },
          ul: { color: fontColors.light },
          a: { color: fontColors.blueLight },
          ...boldTags,
        }}
        renderersProps={{ a: { onPress: openLink } }}
      />
    );
  }, [html, theme, lang, fontFamily, fontSize, color, textAlign]);

  return (
    <HostContext.Provider value={latest}>
      <View style={box}>{tree}</View>
    </HostContext.Provider>
  );
}

const Video: CustomBlockRenderer = ({ tnode }) => {
  const [source] = tnode.domNode?.children ?? [];
  const address = source && isDomElement(source) ? source.attribs.src : undefined;
  return address ? (
    <View style={styles.video}>
      <VideoTile key={address} source={address} />
    </View>
  ) : null;
};

/** A text shows one frame: each is a whole page to load. */
function markLaterFrames(document: Document) {
  for (const frame of framesIn(document).slice(1)) frame.attribs.later = "1";
}

const framesIn = (node: Node): Element[] =>
  isDomElement(node) && node.name === "iframe"
    ? [node]
    : "children" in node
      ? (node.children as Node[]).flatMap(framesIn)
      : [];

const { video, iframe } = defaultHTMLElementModels;

/** The typeface has a cut of its own for bold; a phone would thicken the light one. */
const bold = { fontFamily: "overpassbold", fontWeight: "normal" } as const;
const boldTags = Object.fromEntries(
  ["b", "strong", "th", "h1", "h2", "h3", "h4", "h5", "h6"].map((tag) => [tag, bold]),
);

/** What is the same for all texts. The renderer starts anew whenever it is given another object. */
const facility: Partial<RenderHTMLProps> = {
  customHTMLElementModels: {
    video: video.extend({ contentModel: HTMLContentModel.block }),
    iframe: iframe.extend({ contentModel: HTMLContentModel.block }),
  },
  renderers: { video: Video, iframe: Frame, img: Picture, ul: List },
  domVisitors: { onDocument: markLaterFrames },
  ignoredDomTags: ["small"],
  ignoredStyles: ["width", "height", "fontSize"],
  systemFonts: Object.keys(fonts),
  defaultTextProps: { allowFontScaling: false },
};

const styles = StyleSheet.create({ video: { marginVertical: 10, borderRadius: 8, overflow: "hidden" } });
