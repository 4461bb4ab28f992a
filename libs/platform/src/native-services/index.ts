/**
 * Services that need the native code of their vendors, which the application doesn't contain. They
 * are undefined, and callers skip them. To add one, give it a value here.
 */

interface NamesUser {
  setUser(id?: string): void;
}

export interface Attribution {
  /** Finds the link or advertisement that has led to the installation. */
  start(listeners: { onDeepLink(link: { data?: Record<string, unknown> }): void }): void;
}

export interface SupportChat {
  logIn(user: { userId: string; email: string }): Promise<void>;
  logOut(): Promise<void>;
  open(language: string): Promise<void>;
}

export const attribution: Attribution | undefined = undefined;
export const crashReports: NamesUser | undefined = undefined;
export const sessionRecording: { start(projectKey: string): void } | undefined = undefined;
export const socialNetworkEvents: { track(event: string, attributes: object): void } | undefined =
  undefined;
export const supportChat: SupportChat | undefined = undefined;
