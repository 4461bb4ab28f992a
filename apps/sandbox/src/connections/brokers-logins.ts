import { fail } from '../api/errors.ts';
import type { ApiContext, Subject } from '../api/subject.ts';
import { findRenewed, finish } from './brokers-connecting.ts';
import type { BrokerForm } from './brokers-forms.ts';
import { BROKER_WAYS, type BrokerWay, findWay } from './brokers-ways.ts';
import type { ConnectionType } from './connection.ts';

type Payload<Fields extends object = object> = { payload: Fields & { uuid: string } };
type Optional<Fields extends object = object> = Partial<Payload<Fields>>;

/** Finds a form that is still open, or ends the operation. */
type Open = (uuid: string | undefined, type: ConnectionType) => BrokerForm;

const CODE_PAUSE_S = 30;
const MOST_CODES = 3;
/** The result of a login with stored credentials. */
const KEPT_LOGIN = { status: 'SUCCESS', questions: 2 };

/** The operations of the brokers' forms. Each belongs to the attempt with the given uuid. */
export const createBrokerLogins = (open: Open): Subject['open'] => ({
  loginBitpanda({ payload }: Payload<{ api_key: string }>, context) {
    const form = open(payload.uuid, 'Bitpanda');
    const { api_key } = payload;
    logIn(findWay(BROKER_WAYS.bitpanda.login, { api_key }));
    return finish(form, true, context);
  },

  loginScalable(
    { payload }: Payload<{ email: string; password: string; save?: boolean | null }>,
    context,
  ) {
    const { email, password, save, uuid } = payload;
    const form = open(uuid, 'ScalableScraper');
    const isSaved = save === true;
    const way = findWay(BROKER_WAYS.scalable.login, { email, password });
    form.login = { isSaved, resent: 0, confirmation: way?.confirmation };
    logIn(way);
    return finish(form, isSaved, context);
  },
  loginByConnectionScalable({ payload }: Payload, context) {
    const form = open(payload.uuid, 'ScalableScraper');
    requireKept(form, context);
    form.login = { isSaved: true, resent: 0, confirmation: KEPT_LOGIN };
    return refuseLogin('TWO_FA_VALIDATION');
  },
  validate2FAScalable({ payload }: Payload, context) {
    const form = open(payload.uuid, 'ScalableScraper');
    const { confirmation, isSaved = false } = form.login ?? {};
    if (!form.login || !confirmation) {
      return refuseLogin('SESSION_EXPIRED');
    }
    const { questions, status } = confirmation;
    if (questions > 0) {
      form.login.confirmation = { questions: questions - 1, status };
      return { status: 'PENDING' };
    }
    return { connection: status === 'SUCCESS' ? finish(form, isSaved, context) : null, status };
  },

  loginByWebformTradeRepublic({
    payload,
  }: Optional<{ phone: string; pin: string; save?: boolean | null }>) {
    const form = open(payload?.uuid, 'TradeRepublicScraper');
    const { phone = '', pin = '', save } = payload ?? {};
    const way = findWay(BROKER_WAYS['trade-republic'].login, { pin });
    const errorCode = /^\+\d{7,15}$/.test(phone)
      ? (way?.answer ?? 'AUTHENTICATION_ERROR')
      : 'INVALID_PHONE';
    const isIn = errorCode === 'NO_ERROR';
    form.login = isIn ? { isSaved: save === true, resent: 0 } : undefined;
    return { countdownInSeconds: isIn ? CODE_PAUSE_S : null, errorCode };
  },
  loginByConnectionWebformTradeRepublic({ payload }: Optional, context) {
    const form = open(payload?.uuid, 'TradeRepublicScraper');
    requireKept(form, context);
    form.login = { isSaved: true, resent: 0 };
    return { countdownInSeconds: CODE_PAUSE_S, errorCode: 'NO_ERROR' };
  },
  resend2FAByWebformTradeRepublic({ payload }: Optional) {
    const { login } = open(payload?.uuid, 'TradeRepublicScraper');
    if (!login) {
      return { errorCode: 'LOGIN_EXPIRED' };
    }
    login.resent += 1;
    return login.resent > MOST_CODES
      ? { errorCode: 'TOO_MANY_LOGINS' }
      : { countdownInSeconds: CODE_PAUSE_S, errorCode: 'NO_ERROR' };
  },
  confirm2FAByWebformTradeRepublic({ payload }: Optional<{ code: string }>, context) {
    const form = open(payload?.uuid, 'TradeRepublicScraper');
    const way = findWay(BROKER_WAYS['trade-republic'].code, { code: payload?.code ?? '' });
    const errorCode = form.login ? (way?.answer ?? 'INVALID_TAN') : 'LOGIN_EXPIRED';
    return errorCode === 'NO_ERROR'
      ? { connection: finish(form, form.login?.isSaved ?? false, context), errorCode }
      : { errorCode };
  },
});

/** Ends the operation if the broker refuses the login. */
function logIn(way: BrokerWay | undefined) {
  if (way?.answer !== 'NO_ERROR') {
    refuseLogin(way?.answer ?? 'AUTHENTICATION_ERROR');
  }
}

/** Ends the operation unless the owner has agreed to store the credentials. */
function requireKept(form: BrokerForm, context: ApiContext) {
  if (!findRenewed(form, context)?.details.credentials_saved) {
    refuseLogin('AUTHENTICATION_ERROR');
  }
}

export function refuseLogin(errorCode: string): never {
  return fail(400, 'The broker refuses this request.', { errorCode });
}
