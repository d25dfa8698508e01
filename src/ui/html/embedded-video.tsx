import { View } from "react-native";
import { useLatest } from "../latest";
import { sharedStyles } from "../styles";
import { completed, sourceOf } from "./address";
import { HostContext, type HtmlHost } from "./host";
import { HtmlRenderer } from "./renderer";
import { VideoTile } from "./video-tile";

interface Props extends HtmlHost {
  /** An article's own video: the HTML that embeds it, with a file or with another site's frame. */
  video?: { embed?: string | null } | null;
}

export function EmbeddedVideo({ video, ...host }: Props) {
  const latest = useLatest(host);
  const embed = video?.embed;
  if (!embed) return null;
  if (embed.includes("iframe"))
    return (
      <View style={[sharedStyles.container, { overflow: "hidden" }]}>
        <HtmlRenderer html={embed} {...host} />
      </View>
    );
  const source = sourceOf(embed);
  return source ? (
    <HostContext.Provider value={latest}>
      <VideoTile key={source} source={completed(source)} />
    </HostContext.Provider>
  ) : null;
}
