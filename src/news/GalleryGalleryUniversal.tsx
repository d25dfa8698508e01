import { withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { FullScreen } from "./media/full-screen";
import GalleryGalleryUniversalTopLevel from "./media/gallery";
import { sampleGallery } from "./media/sample";

/** The gallery as a screen of the stack. */
class GalleryGalleryUniversal extends ScreenBase {
  static componentName = "GalleryGalleryUniversal";
  private readonly sample = sampleGallery(10);

  render() {
    const { gallery = this.sample, index = 0 } = this.parameters<"GalleryGalleryUniversal">();
    return (
      <FullScreen onClose={this.leave}>
        <GalleryGalleryUniversalTopLevel gallery={gallery} index={index} />
      </FullScreen>
    );
  }
}

export default withCommonContext(GalleryGalleryUniversal);
