import { useEffect, useState } from "react";
import { ImageBackground, Pressable, StyleSheet } from "react-native";
import { Common } from "@/common";
import { videoStill } from "@/platform/video-still";
import { useCurrentTheme, useLang } from "@/services/context";
import { filterUrlFromNbsp } from "@/services/text";
import { openVideo } from "../media";
import { escaped } from "./address";
import { useHost } from "./host";
import { PlaySign } from "./play-sign";

declare module "@/common" {
  interface CommonRecord {
    /** Stills of videos as data addresses, by the videos' addresses; kept until the app ends. */
    videoThumbnailsCache?: Record<string, string>;
  }
}

/** A still of a video, which opens the player over the whole app. */
export function VideoTile({ source }: { source: string }) {
  const address = filterUrlFromNbsp(source);
  const host = useHost();
  const still = useStill(host.current.loadsOnTap ? undefined : address);
  const { t } = useLang("common");
  const { shapes } = useCurrentTheme().themeStyles;
  const open = () => {
    openVideo(address, () => {
      host.current.videoCloseCBDirect?.();
      host.current.videoCloseCB?.();
    });
    host.current.videoOpenCBDirect?.();
  };
  return (
    <Pressable role="button" aria-label={t.text("acc_play")} onPress={open}>
      <ImageBackground
        source={still ? { uri: still } : undefined}
        style={[styles.tile, { backgroundColor: shapes.backgroundDarker }]}
      >
        <PlaySign width={42} height={42} />
      </ImageBackground>
    </Pressable>
  );
}

function useStill(address: string | undefined): string | undefined {
  const [still, setStill] = useState<string>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a tile belongs to one video
  useEffect(() => {
    if (!address) return;
    let isShown = true;
    stillOf(address).then(
      (picture) => isShown && setStill(picture),
      (error) => console.warn("No still of the video", error),
    );
    return () => {
      isShown = false;
    };
  }, []);
  return still;
}

async function stillOf(address: string): Promise<string> {
  const key = escaped(address);
  Common.videoThumbnailsCache ??= {};
  const stills = Common.videoThumbnailsCache;
  stills[key] ??= await videoStill(key, {
    milliseconds: 15_000,
    width: Common.scaleWidth - 60,
    quality: 0.75,
  });
  return stills[key];
}

const styles = StyleSheet.create({
  tile: {
    width: "100%",
    height: 200,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
    overflow: "hidden",
  },
});
