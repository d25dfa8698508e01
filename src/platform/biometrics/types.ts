export interface Biometrics {
  hasHardware(): Promise<boolean>;
  /** Whether a finger or a face is enrolled on the phone. */
  isEnrolled(): Promise<boolean>;
  /** 1 a fingerprint, 2 a face. */
  kinds(): Promise<number[]>;
  /** Shows the prompt; true when the finger or face matches. */
  ask(message: string): Promise<boolean>;
}
