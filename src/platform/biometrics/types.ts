export interface Biometrics {
  hasHardware(): Promise<boolean>;
  /** The owner has taught the phone a finger or a face. */
  isEnrolled(): Promise<boolean>;
  /** 1 a fingerprint, 2 a face. */
  kinds(): Promise<number[]>;
  /** Asks for the finger or the face; true when it is the owner's. */
  ask(message: string): Promise<boolean>;
}
