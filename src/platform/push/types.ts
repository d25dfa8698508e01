/** What a notification says, and the record that the city sent with it. */
export interface PushContent {
  title?: string | null;
  body?: string | null;
  data?: Record<string, unknown> | null;
}

export interface PushService {
  /** Asks the person if need be. On a phone they find the notifications under the given name in its settings. */
  askPermission(name: string): Promise<boolean>;
  /** Where the project's push service finds this phone. */
  token(project: string): Promise<string>;
  /** Tells of touched notifications, the one that started the app included. */
  onTouch(listener: (content: PushContent) => void): () => void;
}
