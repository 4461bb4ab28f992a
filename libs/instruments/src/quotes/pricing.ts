export interface Listing {
  isin: string;
  currency: string;
}

export interface Quote extends Listing {
  value: number;
  timestamp: string;
}

export type QuoteListener = (quote: Quote) => void;

/** Sends messages to the quotes service and receives its answers. */
export interface Connection {
  /** Connects, unless it's already connected or connecting. */
  open(): void;
  close(): void;
  /** Returns whether the message could be sent. */
  send(message: object): boolean;
}

export interface ConnectionEvents {
  onOpen(): void;
  onMessage(text: string): void;
}

/** An instrument and currency for which there are listeners. */
interface Subscription {
  listing: Listing;
  listeners: Set<QuoteListener>;
  /** Whether the service was told to send its prices. */
  isAnnounced: boolean;
  newest?: Quote;
}

/**
 * Subscriptions and quotes are collected for this time, so that there are fewer messages and
 * renders.
 */
const UPDATE_DELAY_MS = 50;

/**
 * Live prices for the whole application over one connection. The service gets one subscription for
 * each instrument and currency, however many listeners there are.
 */
export class Pricing {
  private readonly connection: Connection;
  private readonly subscriptions = new Map<string, Subscription>();
  private readonly byListener = new Map<QuoteListener, Set<Subscription>>();
  /**
   * Subscriptions whose listeners have changed, and those with a new quote. The next update handles
   * both.
   */
  private readonly changed = new Set<Subscription>();
  private quoted = new Set<Subscription>();
  private updateTimer: ReturnType<typeof setTimeout> | undefined;
  private isPaused = false;

  constructor(connect: (events: ConnectionEvents) => Connection) {
    this.connection = connect({
      onOpen: () => this.announceAll(),
      onMessage: (text) => this.receive(text),
    });
  }

  /** Calls the listener with the newest price, if one is known, and with every newer one. */
  subscribe(items: readonly Listing[], listener: QuoteListener) {
    const own = this.byListener.get(listener) ?? new Set();
    this.byListener.set(listener, own);
    for (const { isin, currency } of items) {
      const key = getKey({ isin, currency });
      const subscription = this.subscriptions.get(key) ?? {
        listing: { isin, currency },
        listeners: new Set(),
        isAnnounced: false,
      };
      this.subscriptions.set(key, subscription);
      subscription.listeners.add(listener);
      own.add(subscription);
      this.changed.add(subscription);
      if (subscription.newest) this.quoted.add(subscription);
    }
    this.scheduleUpdate();
  }

  /** Stops all calls of the listener. */
  unsubscribe(listener: QuoteListener) {
    for (const subscription of this.byListener.get(listener) ?? []) {
      subscription.listeners.delete(listener);
      this.changed.add(subscription);
    }
    this.byListener.delete(listener);
    this.scheduleUpdate();
  }

  /** Closes the connection while the application is in the background or offline. */
  pause() {
    this.isPaused = true;
    clearTimeout(this.updateTimer);
    this.updateTimer = undefined;
    this.connection.close();
    this.forget();
  }

  /**
   * Drops the known prices, so that new listeners don't get them. They may be out of date after a
   * pause, or refer to other units on a new day, because of a split.
   */
  forget() {
    for (const subscription of this.subscriptions.values()) subscription.newest = undefined;
  }

  resume() {
    this.isPaused = false;
    this.scheduleUpdate();
  }

  private scheduleUpdate() {
    if (this.isPaused) return;
    this.updateTimer ??= setTimeout(() => {
      this.updateTimer = undefined;
      this.tellService();
      this.tellListeners();
    }, UPDATE_DELAY_MS);
  }

  /** Subscribes to everything again, because the connection is new. */
  private announceAll() {
    for (const subscription of this.subscriptions.values()) {
      subscription.isAnnounced = false;
      this.changed.add(subscription);
    }
    this.tellService();
  }

  private tellService() {
    if (this.subscriptions.size > 0) this.connection.open();
    const changed = [...this.changed];
    this.changed.clear();
    for (const { listing, listeners } of changed) {
      if (listeners.size === 0) this.subscriptions.delete(getKey(listing));
    }
    this.announce(
      'unsubscribe',
      changed.filter(({ isAnnounced, listeners }) => isAnnounced && listeners.size === 0),
    );
    this.announce(
      'subscribe',
      changed.filter(({ isAnnounced, listeners }) => !isAnnounced && listeners.size > 0),
    );
  }

  private announce(type: 'subscribe' | 'unsubscribe', changed: Subscription[]) {
    if (changed.length === 0) return;
    const items = changed.map(({ listing }) => listing);
    if (!this.connection.send({ type, items })) return;
    for (const subscription of changed) subscription.isAnnounced = type === 'subscribe';
  }

  private tellListeners() {
    const { quoted } = this;
    this.quoted = new Set();
    for (const { listeners, newest } of quoted) {
      if (newest) for (const listener of listeners) listener(newest);
    }
  }

  private receive(text: string) {
    const quote = parseQuote(text);
    const subscription = quote && this.subscriptions.get(getKey(quote));
    if (!subscription || isOlder(quote, subscription.newest)) return;
    subscription.newest = quote;
    this.quoted.add(subscription);
    this.scheduleUpdate();
  }
}

const getKey = ({ isin, currency }: Listing) => `${isin} ${currency}`;

const isOlder = (quote: Quote, than: Quote | undefined) =>
  than !== undefined && Date.parse(quote.timestamp) < Date.parse(than.timestamp);

const parseQuote = (text: string): Quote | undefined => {
  try {
    const quote = JSON.parse(text);
    return Number.isFinite(quote?.value) ? quote : undefined;
  } catch {
    return undefined;
  }
};
