import { createContext, useContext, useRef } from "react";

/** What the screen around an HTML text answers. */
export interface HtmlHost {
  /**
   * Asked before anything leaves the app: a question, its title, and the address to open once the person agrees.
   * Without it, links and frames do nothing.
   */
  setQuestion?: (text: string, title: string, address: string) => void;
  /** Many people may write such texts: a frame in one is its site's name, and opens once the person has agreed to it. */
  keepsFramesClosed?: boolean;
  /** When a video has opened; then, when it closes, both of the others. */
  videoOpenCBDirect?: () => void;
  videoCloseCBDirect?: () => void;
  videoCloseCB?: () => void;
  /** The same for a picture. */
  galleryOpenCBDirect?: () => void;
  galleryCloseCBDirect?: () => void;
  galleryCloseCB?: () => void;
}

export const HostContext = createContext<{ readonly current: HtmlHost }>({ current: {} });

export const useHost = () => useContext(HostContext);

/** The host as it is at the moment of a press: a text is drawn once, and its host may change after that. */
export function useLatest(host: HtmlHost): { readonly current: HtmlHost } {
  const latest = useRef(host);
  latest.current = host;
  return latest;
}
