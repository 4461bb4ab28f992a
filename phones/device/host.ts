import type { ViewNode } from './renderer.ts';
import type { Screen } from './screen.ts';

export type Platform = 'android' | 'ios';

export interface Answer {
  status: number;
  statusText: string;
  url: string;
  headers: [name: string, value: string][];
  body: Uint8Array;
}

export interface RequestOptions {
  method?: string;
  headers?: [name: string, value: string][];
}

/** The data that stay on the device when the application is closed. */
export interface Storage {
  settings: Map<string, string>;
  secrets: Map<string, string>;
  /** The permissions that the user has granted. */
  permissions: Set<string>;
  /** The number on the application's icon. */
  badge: number;
}

/** What the application has changed outside of its views. */
export interface Surroundings {
  clipboard: string;
  /** The link that was last opened in another application. */
  openedLink?: string;
  /** The web pages that have stored cookies. */
  pagesWithCookies: Set<string>;
  /** The brightness of the buttons in Android's navigation bar. */
  navigationBar: string;
  /** The calls of other companies' native modules. */
  serviceCalls: [name: string, ...values: unknown[]][];
  /** The member whose support chat is shown, and its language. */
  chat?: { userId?: string; languageOverride?: string };
}

interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
  pageX: number;
  pageY: number;
}

type Work = (...values: unknown[]) => void;

/**
 * Functions of Node that the simulated device needs, because its realm contains only JavaScript
 * itself.
 */
export interface Host {
  platform: Platform;
  /** The API level of Android: 33 is Android 13. */
  androidVersion: number;
  screen: Screen;
  theme: 'dark' | 'light';
  /** What is on the screen. Views have a number as a tag. */
  display: {
    /** Lets a view handle taps on the UI thread. */
    addTap(tag: number, handlerTag: number): void;
    render(views: ViewNode[]): void;
    /** Returns the place within the parent, and on the screen. */
    measure(tag: number): Place | undefined;
    /** Sets props that don't come from React. */
    animate(tag: number, props: Record<string, unknown>): void;
    /** Makes a native view scroll, for example. */
    command(tag: number, name: string, values: unknown[]): void;
  };
  storage: Storage;
  surroundings: Surroundings;
  /** React Native's feature flags with their default values. */
  featureFlags: Record<string, unknown>;
  timers: {
    after(work: Work, delay?: number, ...values: unknown[]): number;
    every(work: Work, interval?: number, ...values: unknown[]): number;
    cancel(id: number | undefined): void;
    now(): number;
  };
  network: {
    request(
      url: string,
      options: RequestOptions,
      body: Uint8Array | undefined,
      onAnswer: (answer: Answer) => void,
      onFailure: (message: string) => void,
    ): void;
    openSocket(
      id: number,
      url: string,
      protocols: string[],
      callback: (event: string, details: object) => void,
    ): void;
    send(id: number, data: string): void;
    closeSocket(id: number): void;
    /** Calls back when the phone goes offline or online. */
    observe(callback: (isOnline: boolean) => void): void;
  };
  /** The pages in web views for which the application provides the HTML. */
  pages: {
    open(tag: number, html: string, onMessage: (data: string) => void, onLoad: () => void): void;
    run(tag: number, script: string): void;
  };
  /** The link that has opened the application, if there was one. */
  readLink(): string | null;
  /** Resolves with the address with which the provider's page opens the application. */
  signInWithProvider(page: string): Promise<string>;
  /** Allows Plaid to read an account. Resolves with the token for the API. */
  connectBank(linkToken: string): Promise<string>;
  /** Calls the listener with the data of each push message that the user presses. */
  onMessage(listener: (data: object) => void): void;
  /** Calls the listener for events of the system, such as `appStateDidChange`. */
  onEvent(listener: (event: string, details: object) => void): void;
  encode(text: string): Uint8Array;
  decode(bytes: Uint8Array): string;
  toBase64(text: string): string;
  fromBase64(text: string): string;
  createId(): string;
  fillWithRandomBytes(array: Uint8Array<ArrayBuffer>): Uint8Array;
  /** The UI thread, in the form that the Worklets library expects. */
  startInterfaceThread(): InterfaceThread;
  /** Calls the listener for unhandled rejections. */
  onRejection(listener: (reason: unknown) => void): void;
  /** Reports an error of the application, which fails the test. */
  fail(error: unknown): void;
  /** Records the name of a native module that isn't simulated. Many of these are optional. */
  miss(name: string): void;
}

export interface InterfaceThread {
  worklets: object;
  registerEventHandler(handler: object, eventName: string, tag: number): number;
  unregisterEventHandler(id: number): void;
}
