import { IS_BELOW_32_ANDROID } from '@korvane/ui-kit';
import { Analytics, EventEmitter, Logger } from '@korvane/utils';
import type { AppStore } from '../../store';
import { incrementPushReminderOpens } from '../../store/tracking-slice';
import type { PushActivationSource } from './activation-source';
import { requestedNotificationPermission } from './permission';

export interface PushReminderConfig {
  source: PushActivationSource;
  animationType?: 'fade' | 'none' | 'slide';
  onClose?: () => void;
}

export const PushReminderEvent = { OPEN: 0, CLOSE: 1 } as const;

export const emitter = new EventEmitter<{
  [PushReminderEvent.OPEN]: PushReminderConfig;
  [PushReminderEvent.CLOSE]: PushReminderConfig | null;
}>();

/** Decides when to invite the user to allow push messages: once per session and per occasion. */
export class PushReminder {
  static readonly DEFAULT_OPENS_LIMIT = 1;
  private static only?: PushReminder;

  static instance() {
    PushReminder.only ??= new PushReminder();
    return PushReminder.only;
  }

  /** Whether no more invitations are shown in this session. */
  disabled = false;
  /** The invitation that is open now. */
  config: PushReminderConfig | null = null;
  private store?: Pick<AppStore, 'dispatch' | 'getState'>;

  constructor() {
    this.syncPermissions().catch(Logger.error);
  }

  setup(store: Pick<AppStore, 'dispatch' | 'getState'>) {
    this.store = store;
  }

  canShowReminder(source: PushActivationSource) {
    const opens = this.store?.getState().tracking.pushReminder.sources?.[source]?.opens ?? 0;
    return !this.disabled && opens < PushReminder.DEFAULT_OPENS_LIMIT && !IS_BELOW_32_ANDROID;
  }

  open(config: PushReminderConfig) {
    const { source } = config;
    if (!this.canShowReminder(source)) return;
    Analytics.log(Analytics.EVENTS.PUSH_PROMPT_VIEWED, { source });
    this.config = config;
    emitter.emit(PushReminderEvent.OPEN, config);
    this.store?.dispatch(incrementPushReminderOpens({ source }));
    this.disable();
  }

  close() {
    const { config } = this;
    this.config = null;
    config?.onClose?.();
    emitter.emit(PushReminderEvent.CLOSE, config);
  }

  /** Runs a function now, or once the open invitation is closed. */
  whenClosed(ask: () => void) {
    if (!this.config) return ask();
    const askOnce = () => {
      emitter.off(PushReminderEvent.CLOSE, askOnce);
      ask();
    };
    emitter.on(PushReminderEvent.CLOSE, askOnce);
  }

  disable() {
    this.disabled = true;
  }

  private async syncPermissions() {
    if (await requestedNotificationPermission()) this.disable();
  }
}
