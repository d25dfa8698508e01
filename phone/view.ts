/** One of the phone's own views. */
export interface View {
  tag: number;
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: each kind of view has its own
  props: Record<string, any>;
  /** The renderer's handle of the view, for events. */
  handle: unknown;
  children: View[];
}
