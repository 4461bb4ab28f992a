/** Something that the application has told about its use. */
export interface TrackedEvent {
  name: string;
  /** Who heard it. */
  service: 'API' | 'e-mail' | 'monitoring' | 'push' | 'usage';
  /** The account, or the device while nobody is signed in. */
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

/** What the services around the API were told; it is gone with the process. */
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
