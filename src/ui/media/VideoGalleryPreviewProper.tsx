import { screen } from "../screen";
import { useScreen } from "../screen/use-screen";
import { useFilm } from "./film";
import { FullScreen } from "./full-screen";
import { Surface } from "./video-player";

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
