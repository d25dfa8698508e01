import { withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { useFilm } from "./media/film";
import { FullScreen } from "./media/full-screen";
import { Surface } from "./media/video-player";

/** A film as a screen of the stack, with the phone's own controls. */
class VideoGalleryPreviewProper extends ScreenBase {
  static componentName = "VideoGalleryPreviewProper";

  render() {
    const { url = "" } = this.parameters<"VideoGalleryPreviewProper">();
    return (
      <FullScreen color="#000000" onClose={this.leave}>
        <Film address={url} />
      </FullScreen>
    );
  }
}

function Film({ address }: { address: string }) {
  const { player } = useFilm(address, true);
  return <Surface player={player} nativeControls />;
}

export default withCommonContext(VideoGalleryPreviewProper);
