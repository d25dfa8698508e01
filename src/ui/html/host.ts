import { createContext, useContext } from "react";

/** What an HTML text gets from the screen around it. */
export interface HtmlHost {
  /**
   * Asked before anything leaves the app: a question, its title, and the address to open once the user agrees.
   * Without it, links and frames do nothing.
   */
  setQuestion?: (text: string, title: string, address: string) => void;
  /**
   * For texts that many people can write: nothing in them loads before it is tapped, since that would tell the sender who
   * has read the text, and when. A frame shows only its site's name, and opens after the user has agreed.
   */
  loadsOnTap?: boolean;
  /** Called when a video has opened; the two others when it closes. */
  videoOpenCBDirect?: () => void;
  videoCloseCBDirect?: () => void;
  videoCloseCB?: () => void;
  /** The same for a picture. */
  galleryOpenCBDirect?: () => void;
  galleryCloseCBDirect?: () => void;
  galleryCloseCB?: () => void;
}

/** Holds the host as it is when something is pressed: a text is drawn only once, but its host may change after that. */
export const HostContext = createContext<{ readonly current: HtmlHost }>({ current: {} });

export const useHost = () => useContext(HostContext);
