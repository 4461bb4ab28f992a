/**
 * What somebody has decided about messages. `denied`: nothing yet, or no, but may be asked again;
 * `blocked`: no, and the system won't ask again; `limited`: they arrive without a sound.
 */
export type PushPermission = 'blocked' | 'denied' | 'granted' | 'limited' | 'unavailable';

/** What a message carries besides its words. */
export type PushData = Record<string, unknown>;

export interface PushMessaging {
  /** Whether messages can arrive here at all. */
  isSupported: boolean;
  getPermission(): Promise<PushPermission>;
  /** Shows the system's question where it may still be asked. */
  requestPermission(): Promise<PushPermission>;
  /** The address of this device: Firebase's on Android, Apple's own on iOS. */
  getToken(): Promise<string>;
  onNewToken(listener: (token: string) => void): void;
  /** Tells of every message that is pressed, and of the one that has started the application. */
  onOpened(listener: (data: PushData) => void): void;
  /**
   * Calls back for every message that arrives while the application is out of sight, even if the
   * system starts it for that; iOS does so for messages sent with `content-available`. Has to be
   * called while the code is loaded.
   */
  onReceivedInBackground(react: () => Promise<void>): Promise<void>;
  /** The number on the application's icon. */
  getBadge(): Promise<number>;
  setBadge(count: number): Promise<void>;
}
