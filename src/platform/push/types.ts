/** The texts of a notification, and the data that the city sent with it. */
export interface PushContent {
  title?: string | null;
  body?: string | null;
  data?: Record<string, unknown> | null;
}

export interface PushService {
  /** Whether the phone shows this app's notifications. */
  isAllowed(): Promise<boolean>;
  /** Asks the user for permission if need be. `name` is the notifications' name in the phone's settings. */
  askPermission(name: string): Promise<boolean>;
  /** Opens the phone's own settings for this app's notifications. */
  openSettings(): void;
  /** The push token of this phone for the given project. */
  token(project: string): Promise<string>;
  /** Reports touched notifications, including the one that started the app. */
  onTouch(listener: (content: PushContent) => void): () => void;
}
