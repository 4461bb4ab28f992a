export interface ChatMember {
  userId: string;
  email: string;
  customAttributes?: Record<string, boolean | number | string>;
}

export interface SupportChat {
  /** Can be repeated when something about the member has changed. */
  logIn(member: ChatMember): Promise<void>;
  /** Ends the session, so that the next member on this device can't read the messages. */
  logOut(): Promise<void>;
  /**
   * Shows the chat above the application. In browsers, the promise resolves when the chat is closed,
   * and the signal closes it.
   */
  open(language: string, signal: AbortSignal): Promise<void>;
  /** The service can then announce its answers by push messages. */
  setPushToken?(token: string): Promise<void>;
}

interface Options {
  /** The id of the application at Intercom. Without it, there is no chat. */
  appId: string;
  /** Where Intercom stores the data: us, eu or ap. */
  region: string;
  /** The address of the script for browsers, if it isn't Intercom's own. */
  script?: string;
  /** The key for the application on this kind of phone. */
  phoneKey: string;
}

export type CreateSupportChat = (options: Options) => SupportChat | undefined;
