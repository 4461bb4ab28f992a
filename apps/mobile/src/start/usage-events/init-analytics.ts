import {
  DEVICE_UNIQUE_ID,
  IS_ANDROID,
  monitoring,
  startUsageEvents,
  type UsageEvents,
} from '@korvane/platform';
import { Analytics, EVENTS, type FlagClient, Logger } from '@korvane/utils';
import { isEqual } from 'es-toolkit/predicate';
import { Platform } from 'react-native';
import { AppReview } from '../../components/app-review/app-review';
import { intercomLogin } from '../../components/support-chat';
import { services } from '../../store/services';
import { APP_VERSION } from '../../utils/app-constants';
import { CUSTOMER_IO_EMAIL_URL, SEGMENT_IO_KEY, SEGMENT_IO_URL } from '../../utils/config';
import { followFlushSettings } from './flush-settings';
import { filterAttributes } from './tellable';

type Attributes = Record<string, unknown>;

/** Events after which the user is probably satisfied, so the application may ask for a review. */
const REVIEW_TRIGGERS: string[] = [
  EVENTS.IMPORTED_TRANSACTIONS_PDF,
  EVENTS.ADD_WATCHLIST,
  EVENTS.BANK_CONNECTED,
  EVENTS.TRANSACTION_CREATED,
];

/** Undefined without a key, so that no events are sent. */
let events: UsageEvents | undefined;

/**
 * Starts the services that receive usage events. `restored` resolves once the store contains the
 * user of the last session.
 */
export const initAnalytics = (flags: FlagClient, restored: Promise<void>) => {
  Analytics.use({ log, identify, updateUser, trackClickedEmail, logPageView() {} });
  if (!SEGMENT_IO_KEY) return;
  events = startUsageEvents({
    url: SEGMENT_IO_URL,
    writeKey: SEGMENT_IO_KEY,
    anonymousId: DEVICE_UNIQUE_ID,
    version: APP_VERSION,
    lastUser: restored.then(() => services.store.getState().auth.user?.id?.toString()),
  });
  followPushToken(events);
  followFlushSettings(events, flags);
};

/**
 * Adds the push token and the phone's system to the events. Services for push messages need both.
 * The token may change, or be restored later.
 */
const followPushToken = ({ addContext }: UsageEvents) => {
  let known: string | null = null;
  const update = () => {
    const token = services.store.getState().auth.firebaseToken;
    if (token === known) return;
    known = token;
    addContext({ device: token ? { token, type: Platform.OS } : undefined });
  };
  services.store.subscribe(update);
  update();
};

/** Reports that a screen was opened. */
export const trackScreen = (name: string, query: string) =>
  events?.screen(name, { path: '', query });

const log = (event: string, attributes?: Attributes) => {
  if (typeof attributes === 'string') {
    Logger.error(`analytics data can't be a string: ${attributes}`);
    return;
  }
  if (REVIEW_TRIGGERS.includes(event)) AppReview.instance().openAfterAction();
  events?.track(event, filterAttributes(event, attributes ?? {}));
};

const identify = async (user: Attributes, deviceId?: string) => {
  const id = String(user.id);
  const { email, language, feature_flags, first_name, last_name } = user;
  monitoring.setUser(id);
  tellTraits(id, {
    email,
    language,
    feature_flags,
    ...(deviceId && { device_id: deviceId }),
    ...(IS_ANDROID && { push_allowed: true }),
  });
  events?.addContext({ traits: { email, firstName: first_name, lastName: last_name } });
};

let known: { id?: string; traits?: Attributes } = {};

/**
 * Reports the user's attributes, but only if they have changed, because several callers report
 * them.
 */
const tellTraits = (id: string, traits: Attributes) => {
  const all = { ...(id === known.id && known.traits), ...traits };
  if (id === known.id && isEqual(all, known.traits)) return;
  known = { id, traits: all };
  events?.identify(id, traits);
  const { email } = all;
  if (typeof email === 'string') intercomLogin({ id, email }, all);
};

/** To be called at the sign-out, so that later events aren't assigned to this user. */
export const forgetPerson = () => {
  known = {};
  events?.forget();
  monitoring.setUser();
};

const updateUser = (userId: string, { feature_flags, ...traits }: Attributes) =>
  tellTraits(userId, { ...traits, ...(feature_flags ? { feature_flags } : {}) });

const trackClickedEmail = (linkId: string) => {
  if (!CUSTOMER_IO_EMAIL_URL) return;
  fetch(`${CUSTOMER_IO_EMAIL_URL}/click/${encodeURIComponent(linkId)}`, { method: 'POST' }).catch(
    (error) => Logger.error(`failed to track opened email: ${error}`),
  );
};
