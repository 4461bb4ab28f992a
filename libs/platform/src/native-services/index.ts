/**
 * Services that can be reached only through native code of their makers, which is not part of the
 * application. Whoever calls one goes without it; to put one in, give it a value here.
 */

interface NamesUser {
  setUser(id?: string): void;
}

export interface Attribution {
  /** Tells which link, or which advertisement, has led to the installation. */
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
