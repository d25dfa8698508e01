import { screen } from "@/ui/screen";
import { useScreen } from "@/ui/screen/use-screen";
import { useFilm } from "./media/film";
import { FullScreen } from "./media/full-screen";
import { Surface } from "./media/video-player";

/** A film as a screen of the stack, with the phone's own controls. */
export default screen("VideoGalleryPreviewProper", ({ url = "" }) => (
  <FullScreen color="#000000" onClose={useScreen().leave}>
    <Film address={url} />
  </FullScreen>
));

function Film({ address }: { address: string }) {
  const { player } = useFilm(address, true);
  return <Surface player={player} nativeControls />;
}
