import { Component, type ReactNode, Suspense, useEffect } from "react";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { partsOf } from "../screen/parts-of";
import { FullScreen, Waiting } from "./full-screen";
import { gallery, useOverlay, video } from "./host";

const part = partsOf(() => import("./parts"));
const Gallery = part("Gallery");
const VideoPlayer = part("VideoPlayer");

/** The pictures and the film that a screen has opened over the whole app. */
export function TopLevelMediaHost({ isInFront }: { isInFront: boolean }) {
  const pictures = useOverlay(gallery);
  const film = useOverlay(video);
  return (
    <>
      {film && (
        <Shown overlay={video} color="#000000">
          <VideoPlayer url={film} isInFront={isInFront && !pictures} />
        </Shown>
      )}
      {pictures && (
        <Shown overlay={gallery}>
          <Gallery {...pictures} />
        </Shown>
      )}
    </>
  );
}

interface ShownProps {
  overlay: { set: (content: false) => void; onGone: () => void };
  color?: string;
  children: ReactNode;
}

function Shown({ overlay, color, children }: ShownProps) {
  const { t } = useLang("common");
  useEffect(() => overlay.onGone, [overlay]);
  const close = () => overlay.set(false);
  const reportFailure = () => {
    Common.setAlert({ alert: t.text("screen_failed") });
    close();
  };
  return (
    <FullScreen color={color} onClose={close}>
      <Boundary onError={reportFailure}>
        <Suspense fallback={<Waiting />}>{children}</Suspense>
      </Boundary>
    </FullScreen>
  );
}

/** Without it, an error in here would end the whole app. */
class Boundary extends Component<{ onError: () => void; children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  componentDidCatch = () => this.props.onError();
  render = () => !this.state.hasFailed && this.props.children;
}
