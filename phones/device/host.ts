export type Platform = 'android' | 'ios';

export interface Answer {
  status: number;
  statusText: string;
  url: string;
  headers: [name: string, value: string][];
  body: Uint8Array;
}

export interface Question {
  method?: string;
  headers?: [name: string, value: string][];
}

/** What outlives a run of the application. */
export interface Storage {
  settings: Map<string, string>;
  secrets: Map<string, string>;
  /** What the application has been allowed. */
  permissions: Set<string>;
  /** The number on its icon. */
  badge: number;
}

type Work = (...values: unknown[]) => void;

/** What the device's side can't do by itself, because a bare JavaScript realm has nothing of it. */
export interface Host {
  platform: Platform;
  /** Which interface Android offers: 33 is the one of Android 13. */
  androidVersion: number;
  storage: Storage;
  /** React Native's own switches, as they are while no native code turns them. */
  featureFlags: Record<string, unknown>;
  timers: {
    after(work: Work, delay?: number, ...values: unknown[]): number;
    every(work: Work, interval?: number, ...values: unknown[]): number;
    cancel(id: number | undefined): void;
    now(): number;
  };
  network: {
    ask(
      url: string,
      question: Question,
      body: Uint8Array | undefined,
      onAnswer: (answer: Answer) => void,
      onFailure: (message: string) => void,
    ): void;
    openSocket(
      id: number,
      url: string,
      protocols: string[],
      tell: (event: string, details: object) => void,
    ): void;
    send(id: number, data: string): void;
    closeSocket(id: number): void;
    /** Hears when the phone loses its network, and finds one again. */
    observe(tell: (isOnline: boolean) => void): void;
  };
  /** Those of a web view, which the application brings as a text. */
  pages: {
    open(tag: number, html: string, onMessage: (data: string) => void, onLoad: () => void): void;
    run(tag: number, script: string): void;
  };
  /** The link that has opened the application, if one did. */
  readLink(): string | null;
  /** Completes with the address by which the provider's page calls the application. */
  signInWithProvider(page: string): Promise<string>;
  /** Hears of push messages that are pressed, with what they carry. */
  onMessage(listener: (data: object) => void): void;
  /** Hears what the system tells of itself, in its own words. */
  onEvent(listener: (event: string, details: object) => void): void;
  encode(text: string): Uint8Array;
  decode(bytes: Uint8Array): string;
  toBase64(text: string): string;
  fromBase64(text: string): string;
  drawId(): string;
  fillWithChance(array: Uint8Array<ArrayBuffer>): Uint8Array;
  /** The second thread with JavaScript, as the Worklets library finds it. */
  startInterfaceThread(): InterfaceThread;
  /** Hears of promises that failed and were left alone. */
  onRejection(listener: (reason: unknown) => void): void;
  /** Ends the walk: on a phone, people would have met it. */
  fail(error: unknown): void;
  /** Something was asked for that nobody plays. Most of it is optional. */
  miss(name: string): void;
}

export interface InterfaceThread {
  worklets: object;
  registerEventHandler(handler: object, eventName: string, tag: number): number;
  unregisterEventHandler(id: number): void;
}
