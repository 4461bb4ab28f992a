/**
 * Calls its subscribers synchronously. `Events` maps the name of each event to the type of its
 * value.
 */
export class EventEmitter<Events extends Record<string, unknown>> {
  private readonly handlers = new Map<keyof Events, Set<(value: never) => void>>();

  on<Name extends keyof Events>(event: Name, handler: (value: Events[Name]) => void) {
    const subscribed = this.handlers.get(event) ?? new Set();
    this.handlers.set(event, subscribed.add(handler));
  }

  off<Name extends keyof Events>(event: Name, handler: (value: Events[Name]) => void) {
    this.handlers.get(event)?.delete(handler);
  }

  emit<Name extends keyof Events>(event: Name, value: Events[Name]) {
    // A copy, because a handler may unsubscribe itself or others.
    for (const handler of [...(this.handlers.get(event) ?? [])]) {
      (handler as (value: Events[Name]) => void)(value);
    }
  }
}
