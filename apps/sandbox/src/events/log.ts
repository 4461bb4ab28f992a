/** An event or a message that a simulated service has received. */
export interface TrackedEvent {
  name: string;
  /** The service that received it. */
  service: 'API' | 'e-mail' | 'monitoring' | 'push' | 'usage';
  /** The account, or the device for guests. */
  person: string;
  time: string;
  told: Record<string, unknown>;
}

const MOST = 2000;

export interface EventLog {
  /** The newest first. */
  readonly events: readonly TrackedEvent[];
  add(event: TrackedEvent): void;
  clear(): void;
}

/** Events and messages that external services have received. Only kept in memory. */
export function createEventLog(): EventLog {
  let events: TrackedEvent[] = [];
  return {
    get events() {
      return events;
    },
    add(event) {
      events = [event, ...events].slice(0, MOST);
    },
    clear() {
      events = [];
    },
  };
}
