import { useState } from "react";
import { screen } from "@/ui/screen";
import { useScreen } from "@/ui/screen/use-screen";
import { FullScreen } from "./media/full-screen";
import GalleryGalleryUniversalTopLevel from "./media/gallery";
import { sampleGallery } from "./media/sample";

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
