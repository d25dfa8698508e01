import { fonts } from "@assets/fonts";
import RenderHTML, {
  type CustomBlockRenderer,
  type Document,
  defaultHTMLElementModels,
  HTMLContentModel,
  isDomElement,
  type RenderHTMLProps,
} from "@native-html/render";
import { useMemo } from "react";
import { StyleSheet, type TextStyle, View } from "react-native";
import { Common, settings } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { elementsIn, makeDrawable } from "./elements";
import { Frame } from "./frame";
import { useHost } from "./host";
import { List } from "./list";
import { Picture } from "./picture";
import { prepareHtml } from "./prepare";
import { Table } from "./table";
import { VideoTile } from "./video-tile";

interface Props {
  html: string;
  /** The look of plain text. */
  base: Pick<TextStyle, "color" | "fontFamily" | "lineHeight" | "textAlign"> & { fontSize: number };
}

/** A text with markup. Parsing it is slow, so that happens only when something in it changes. */
export function Markup({ html, base }: Props) {
  const { fontColors } = useCurrentTheme().themeStyles;
  const { t, lang } = useLang("alerts");
  const host = useHost();
  return useMemo(() => {
    const openLink = (_: unknown, address: string) =>
      host.current.setQuestion?.(address, t.text("HTML_RENDERER_LINK_OPEN_QUESTION_TITLE"), address);
    return (
      <RenderHTML
        {...sharedProps}
        // Editors write some links as they stand on the city's site: without its name.
        source={{ html: prepareHtml(html, lang.title), baseUrl: settings.web }}
        contentWidth={Common.scaleWidth}
        baseStyle={base}
        tagsStyles={{
          body: { fontSize: base.fontSize },
          ul: { color: fontColors.light },
          a: { color: fontColors.blueLight },
          ...cuts,
          ...headings(base.fontSize),
        }}
        renderersProps={{ a: { onPress: openLink } }}
      />
    );
  }, [html, base, fontColors, t, lang, host]);
}

const Video: CustomBlockRenderer = ({ tnode }) => {
  // Line breaks between the sources are children too.
  const address = tnode.attributes.src || tnode.domNode?.children.find(isDomElement)?.attribs.src;
  return address ? (
    <View style={styles.video}>
      <VideoTile key={address} source={address} />
    </View>
  ) : null;
};

/** Only the first frame of a text loads its page; of the others, the site's name shows. */
function markLaterFrames(document: Document) {
  for (const frame of elementsIn(document, "iframe").slice(1)) frame.attribs.later = "1";
}

const { video, iframe } = defaultHTMLElementModels;

/** The typeface has files of its own for bold and italic. Without them, Android thickens the plain one or slants another. */
const cut = (fontFamily: string, tags: string) =>
  Object.fromEntries(
    tags.split(" ").map((tag) => [tag, { fontFamily, fontWeight: "normal", fontStyle: "normal" } as const]),
  );
const cuts = {
  ...cut("overpassbold", "b strong th"),
  ...cut("overpassitalic", "i em cite dfn var address figcaption"),
};

/** How much larger than the text they are, from h1 on. As large as in a browser, long words would break on a phone. */
const HEADINGS = [1.4, 1.25, 1.1, 1, 1, 1];
const headings = (size: number) =>
  Object.fromEntries(
    HEADINGS.map((times, place) => [
      `h${place + 1}`,
      { ...cuts.strong, fontSize: times * size, lineHeight: 1.3 * times * size },
    ]),
  );

/** The same for all texts: the renderer starts anew whenever it gets another object. */
const sharedProps: Partial<RenderHTMLProps> = {
  customHTMLElementModels: {
    video: video.extend({ contentModel: HTMLContentModel.block }),
    iframe: iframe.extend({ contentModel: HTMLContentModel.block }),
  },
  renderers: { video: Video, iframe: Frame, img: Picture, ul: List, table: Table },
  domVisitors: { onElement: makeDrawable, onDocument: markLaterFrames },
  ignoredDomTags: ["small"],
  // Colours and sizes are the app's, not the editor's.
  enableCSSInlineProcessing: false,
  systemFonts: Object.keys(fonts),
  defaultTextProps: { allowFontScaling: false },
};

const styles = StyleSheet.create({ video: { marginVertical: 10, borderRadius: 8, overflow: "hidden" } });
