import { EVENTS } from './analytics-events';

type Attributes = Record<string, unknown>;

type AnalyticsImplementation = {
  log(event: string, attributes?: Attributes): void;
  /** Resolves when the service has received the user. */
  identify(user: Attributes, deviceId?: string): Promise<void> | undefined;
  logPageView(page: unknown): void;
  updateUser(userId: string, traits: Attributes): void;
  trackClickedEmail(linkId: string): void;
};

const doNothing = () => undefined;

let implementation: AnalyticsImplementation = {
  log: doNothing,
  identify: doNothing,
  logPageView: doNothing,
  updateUser: doNothing,
  trackClickedEmail: doNothing,
};

/** Sends usage events to the service set with `use`. Before that, events are dropped. */
export const Analytics: AnalyticsImplementation & {
  EVENTS: typeof EVENTS;
  use(next: AnalyticsImplementation): void;
} = {
  EVENTS,
  use(next) {
    implementation = next;
  },
  log: (event, attributes) => implementation.log(event, attributes),
  identify: (user, deviceId) => implementation.identify(user, deviceId),
  logPageView: (page) => implementation.logPageView(page),
  updateUser: (userId, traits) => implementation.updateUser(userId, traits),
  trackClickedEmail: (linkId) => implementation.trackClickedEmail(linkId),
};
