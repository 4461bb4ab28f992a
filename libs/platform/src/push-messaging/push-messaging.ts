/**
 * Whether the user allows push messages. `denied`: undecided or refused, but can be asked again;
 * `blocked`: refused, and the system doesn't ask again; `limited`: allowed, but without a sound.
 */
export type PushPermission = 'blocked' | 'denied' | 'granted' | 'limited' | 'unavailable';

/** The data of a message, without its text. */
export type PushData = Record<string, unknown>;

export interface PushMessaging {
  /** Whether this platform can receive messages. */
  isSupported: boolean;
  getPermission(): Promise<PushPermission>;
  /** Shows the system's dialog if the user can still be asked. */
  requestPermission(): Promise<PushPermission>;
  /**
   * The device's token: of Firebase on Android, of Apple on iOS. Without a network, it may never
   * arrive.
   */
  getToken(): Promise<string>;
  onNewToken(listener: (token: string) => void): void;
  /**
   * Removes the messages that the system shows, and ends further ones until `getToken` registers the
   * device again. Without a network, that happens once there is one.
   */
  unregister(): void;
  /**
   * Calls back for every message that the user presses, also for one that starts the application.
   */
  onOpened(listener: (data: PushData) => void): void;
  /**
   * Calls back for every message that arrives in the background, even if the system starts the
   * application for it. iOS does so for messages with `content-available`. Must be called while the
   * application's code is loaded.
   */
  onReceivedInBackground(react: () => Promise<void>): Promise<void>;
  /** The number on the application's icon. */
  getBadge(): Promise<number>;
  setBadge(count: number): Promise<void>;
}
