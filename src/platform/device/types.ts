export interface Device {
  /** Bytes of memory in all. */
  totalMemory: number;
  /** False on an emulator, which gets no notifications. */
  isPhysical: boolean;
  /** Names this installation of the app on this phone. */
  installationId: string;
  /** The app's version as people see it. */
  version: string;
}
