import { useState } from "react";
import { screen } from "../screen";
import { useScreen } from "../screen/use-screen";
import { FullScreen } from "./full-screen";
import GalleryGalleryUniversalTopLevel from "./gallery";
import { sampleGallery } from "./sample";

/** The gallery as a screen of the stack. */
export default screen("GalleryGalleryUniversal", ({ gallery, index = 0 }) => {
  const { leave } = useScreen();
  const [sample] = useState(() => sampleGallery(10));
  return (
    <FullScreen onClose={leave}>
      <GalleryGalleryUniversalTopLevel gallery={gallery ?? sample} index={index} />
    </FullScreen>
  );
});
