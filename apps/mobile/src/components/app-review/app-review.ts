import type { Auth } from '@korvane/auth';
import { EventEmitter, type FlagClient } from '@korvane/utils';
import { isPlainObject } from 'es-toolkit/predicate';
import type { AppStore } from '../../store';
import { changeAppReviewStatus } from '../../store/tracking-slice';

/** Asks for a rating in the app store directly, or first whether the user likes the application. */
export type ReviewMode = 'rate-only' | 'with-negative-filter';

interface Options {
  mode?: ReviewMode;
  /** In milliseconds. */
  delay?: number;
}

interface Constants {
  /** The user is asked for a rating when the application has been started this many times. */
  triggerOn?: number;
  /** After this many starts, the user can also be asked after a success, such as an import. */
  initial?: number;
}

const FLAG = 'review_prompt_trigger_constants';
const DEFAULTS: Constants = { triggerOn: 4, initial: 2 };

/** Decides when to ask for a review: at most once per session. */
export class AppReview {
  private static only?: AppReview;

  static instance() {
    AppReview.only ??= new AppReview();
    return AppReview.only;
  }

  readonly events = new EventEmitter<{ open: { mode: ReviewMode } }>();
  private openedInThisSession = false;
  private store?: Pick<AppStore, 'dispatch' | 'getState'>;
  private auth?: Pick<Auth, 'isLoggedIn'>;
  private flags?: Pick<FlagClient, 'getVariant'>;

  setup(
    store: Pick<AppStore, 'dispatch' | 'getState'>,
    auth: Pick<Auth, 'isLoggedIn'>,
    flags: Pick<FlagClient, 'getVariant'>,
  ) {
    this.store = store;
    this.auth = auth;
    this.flags = flags;
  }

  /** Called when the application starts and when a user signs in. */
  open() {
    if (!this.store) return;
    const { appReviewStatus, opens } = this.store.getState().tracking;
    if (appReviewStatus === 'reviewed') return;
    if (appReviewStatus === 'pending-auth') this.triggerReview();
    else if (opens === this.getUnleashConstants().triggerOn)
      this.triggerReview({ mode: 'rate-only' });
  }

  /** Called after a success of the user, such as a finished import. */
  openAfterAction() {
    if (!this.store) return;
    const { appReviewStatus, opens } = this.store.getState().tracking;
    const { initial } = this.getUnleashConstants();
    if (appReviewStatus === null && initial !== undefined && initial <= opens) {
      this.triggerReview({ delay: 0 });
    }
  }

  markAsReviewed() {
    this.store?.dispatch(changeAppReviewStatus('reviewed'));
  }

  markAsRejected() {
    this.store?.dispatch(changeAppReviewStatus('rejected'));
  }

  private triggerReview({ mode = 'with-negative-filter', delay = 3000 }: Options = {}) {
    if (!this.auth?.isLoggedIn() && mode !== 'rate-only') {
      this.store?.dispatch(changeAppReviewStatus('pending-auth'));
      return;
    }
    if (this.openedInThisSession) return;
    this.openedInThisSession = true;
    setTimeout(() => this.events.emit('open', { mode }), delay);
  }

  private getUnleashConstants(): Constants {
    return parse(this.flags?.getVariant(FLAG).payload?.value) ?? DEFAULTS;
  }
}

/** Undefined if the text isn't valid. */
const parse = (text = ''): Constants | undefined => {
  try {
    const constants: unknown = JSON.parse(text);
    return isPlainObject(constants) ? constants : undefined;
  } catch {
    return undefined;
  }
};
