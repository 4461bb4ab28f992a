export interface Listing {
  isin: string;
  currency: string;
}

export interface Quote extends Listing {
  value: number;
  timestamp: string;
}

export type QuoteListener = (quote: Quote) => void;

/** What carries messages to the quotes service and back. */
export interface Connection {
  /** Connects, unless that is done or under way. */
  open(): void;
  close(): void;
  /** Tells whether there was anybody to hear it. */
  send(message: object): boolean;
}

export interface ConnectionEvents {
  onOpen(): void;
  onMessage(text: string): void;
}

/** A listing that somebody wants the price of. */
interface Wanted {
  listing: Listing;
  listeners: Set<QuoteListener>;
  /** Whether the service knows that it is wanted. */
  isAnnounced: boolean;
  newest?: Quote;
}

/** Everything that happens within it is told at once: enough for the eye, and little work. */
const BEAT_MS = 50;

/**
 * Live prices for the whole application over one connection. However many listeners a listing has,
 * the service is asked for it once, for as long as there is one.
 */
export class Pricing {
  private readonly connection: Connection;
  private readonly wanted = new Map<string, Wanted>();
  private readonly wantedBy = new Map<QuoteListener, Set<Wanted>>();
  /** What the next beat tells the service, and what it tells the listeners. */
  private readonly changed = new Set<Wanted>();
  private quoted = new Set<Wanted>();
  private beat: ReturnType<typeof setTimeout> | undefined;
  private isPaused = false;

  constructor(connect: (events: ConnectionEvents) => Connection) {
    this.connection = connect({
      onOpen: () => this.announceAll(),
      onMessage: (text) => this.receive(text),
    });
  }

  /** The listener gets the newest price, if one is known already, and every newer one. */
  subscribe(items: readonly Listing[], listener: QuoteListener) {
    const own = this.wantedBy.get(listener) ?? new Set();
    this.wantedBy.set(listener, own);
    for (const { isin, currency } of items) {
      const key = getKey({ isin, currency });
      const wanted = this.wanted.get(key) ?? {
        listing: { isin, currency },
        listeners: new Set(),
        isAnnounced: false,
      };
      this.wanted.set(key, wanted);
      wanted.listeners.add(listener);
      own.add(wanted);
      this.changed.add(wanted);
      if (wanted.newest) this.quoted.add(wanted);
    }
    this.scheduleBeat();
  }

  /** Nothing reaches the listener any more. */
  unsubscribe(listener: QuoteListener) {
    for (const wanted of this.wantedBy.get(listener) ?? []) {
      wanted.listeners.delete(listener);
      this.changed.add(wanted);
    }
    this.wantedBy.delete(listener);
    this.scheduleBeat();
  }

  /** Lets the connection go, while nobody looks or there is no network. */
  pause() {
    this.isPaused = true;
    clearTimeout(this.beat);
    this.beat = undefined;
    this.connection.close();
    this.forget();
  }

  /**
   * Whoever subscribes from now on may know newer prices than these: after a pause, or on a new day,
   * when a split may have made other units of them.
   */
  forget() {
    for (const wanted of this.wanted.values()) wanted.newest = undefined;
  }

  resume() {
    this.isPaused = false;
    this.scheduleBeat();
  }

  private scheduleBeat() {
    if (this.isPaused) return;
    this.beat ??= setTimeout(() => {
      this.beat = undefined;
      this.tellService();
      this.tellListeners();
    }, BEAT_MS);
  }

  /** A new connection knows of nothing. */
  private announceAll() {
    for (const wanted of this.wanted.values()) {
      wanted.isAnnounced = false;
      this.changed.add(wanted);
    }
    this.tellService();
  }

  private tellService() {
    if (this.wanted.size > 0) this.connection.open();
    const changed = [...this.changed];
    this.changed.clear();
    for (const { listing, listeners } of changed) {
      if (listeners.size === 0) this.wanted.delete(getKey(listing));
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

  private announce(type: 'subscribe' | 'unsubscribe', changed: Wanted[]) {
    if (changed.length === 0) return;
    const items = changed.map(({ listing }) => listing);
    if (!this.connection.send({ type, items })) return;
    for (const wanted of changed) wanted.isAnnounced = type === 'subscribe';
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
    const wanted = quote && this.wanted.get(getKey(quote));
    if (!wanted || isOlder(quote, wanted.newest)) return;
    wanted.newest = quote;
    this.quoted.add(wanted);
    this.scheduleBeat();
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
