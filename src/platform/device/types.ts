export interface Device {
  /** In bytes. */
  totalMemory: number;
  /** False on an emulator, which gets no notifications. */
  isPhysical: boolean;
  /** Identifies this installation of the app. */
  installationId: string;
  /** The app's version, as shown to users. */
  version: string;
}
