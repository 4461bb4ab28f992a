import {
  crashReports,
  DEVICE_UNIQUE_ID,
  IS_ANDROID,
  monitoring,
  sessionRecording,
  socialNetworkEvents,
  startUsageEvents,
  supportChat,
  type UsageEvents,
} from '@korvane/platform';
import { Analytics, EVENTS, type FlagClient, Logger } from '@korvane/utils';
import { isEqual } from 'es-toolkit/predicate';
import { AppReview } from '../../components/app-review/app-review';
import { services } from '../../store/services';
import { APP_VERSION } from '../../utils/app-constants';
import {
  CUSTOMER_IO_EMAIL_URL,
  SEGMENT_IO_KEY,
  SEGMENT_IO_URL,
  SMARTLOOK_KEY,
} from '../../utils/config';
import { followFlushSettings } from './flush-settings';
import { getTellable } from './tellable';

type Attributes = Record<string, unknown>;

/** After one of these somebody is likely to be content. */
const REVIEW_TRIGGERS: string[] = [
  EVENTS.IMPORTED_TRANSACTIONS_PDF,
  EVENTS.ADD_WATCHLIST,
  EVENTS.BANK_CONNECTED,
  EVENTS.TRANSACTION_CREATED,
];

/** Missing without a key: then nobody counts. */
let events: UsageEvents | undefined;

/** Binds the services that hear what people do here. */
export const initAnalytics = (flags: FlagClient) => {
  Analytics.use({ log, identify, updateUser, trackClickedEmail, logPageView() {} });
  if (!SEGMENT_IO_KEY) return;
  events = startUsageEvents({
    url: SEGMENT_IO_URL,
    writeKey: SEGMENT_IO_KEY,
    anonymousId: DEVICE_UNIQUE_ID,
    version: APP_VERSION,
  });
  followPushToken(events);
  if (SMARTLOOK_KEY) sessionRecording?.start(SMARTLOOK_KEY);
  followFlushSettings(events, flags);
};

/** The device may get its push token later, or another one, and what was stored is still to come. */
const followPushToken = ({ addContext }: UsageEvents) => {
  let known: string | null = null;
  const look = () => {
    const token = services.store.getState().auth.firebaseToken;
    if (token === known) return;
    known = token;
    addContext({ device: { token } });
  };
  services.store.subscribe(look);
  look();
};

/** Tells that somebody has come to a screen. */
export const trackScreen = (name: string, query: string) =>
  events?.screen(name, { path: '', query });

const log = (event: string, attributes?: Attributes) => {
  if (typeof attributes === 'string') {
    Logger.error(`analytics data can't be a string: ${attributes}`);
    return;
  }
  if (REVIEW_TRIGGERS.includes(event)) AppReview.instance().openAfterAction();
  const told = getTellable(event, attributes ?? {});
  events?.track(event, told);
  socialNetworkEvents?.track(event, told);
};

const identify = async (user: Attributes, deviceId?: string) => {
  const id = String(user.id);
  const { email, language, feature_flags, first_name, last_name } = user;
  monitoring.setUser(id);
  crashReports?.setUser(id);
  tellTraits(id, {
    email,
    language,
    feature_flags,
    ...(deviceId && { device_id: deviceId }),
    ...(IS_ANDROID && { push_allowed: true }),
  });
  events?.addContext({ traits: { email, firstName: first_name, lastName: last_name } });
  if (typeof email === 'string') {
    await supportChat?.logIn({ userId: id, email }).catch(Logger.error);
  }
};

let known: { id?: string; traits?: Attributes } = {};

/** Several places tell who is here; what is known already needn't be said again. */
const tellTraits = (id: string, traits: Attributes) => {
  const all = { ...(id === known.id && known.traits), ...traits };
  if (id === known.id && isEqual(all, known.traits)) return;
  known = { id, traits: all };
  events?.identify(id, traits);
};

/** Whoever comes next is not taken for the person who has signed out. */
export const forgetPerson = () => {
  known = {};
  events?.forget();
  monitoring.setUser();
  crashReports?.setUser();
};

const updateUser = (userId: string, { feature_flags, ...traits }: Attributes) =>
  tellTraits(userId, { ...traits, ...(feature_flags ? { feature_flags } : {}) });

const trackClickedEmail = (linkId: string) => {
  if (!CUSTOMER_IO_EMAIL_URL) return;
  fetch(`${CUSTOMER_IO_EMAIL_URL}/click/${encodeURIComponent(linkId)}`, { method: 'POST' }).catch(
    (error) => Logger.error(`failed to track opened email: ${error}`),
  );
};
