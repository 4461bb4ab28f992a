import { Analytics, EVENTS } from '@korvane/utils';

/** The events of a flow. */
export interface FlowAnalytics {
  /** True for the renewal of a connection. */
  started(renew: boolean): void;
  canceled(): void;
  completed(): void;
}

export interface LoadAnalytics {
  loadError(): void;
}

/**
 * The events of all forms. They contain the broker's error code, but nothing that the user has
 * typed.
 */
export interface FormAnalytics {
  brokerError(error: string): void;
}

export const BitpandaAnalytics = {
  started: (renew: boolean) => Analytics.log(EVENTS.CONNECTIVITY_BITBANDA_STARTED, { renew }),
  completed: () => Analytics.log(EVENTS.CONNECTIVITY_BITPANDA_LOGIN_CONTINUE),
  canceled: () => Analytics.log(EVENTS.CONNECTIVITY_BITPANDA_CANCEL),
  loadError: () => Analytics.log(EVENTS.CONNECTIVITY_BITPANDA_LOAD_ERROR),
  brokerError: (error: string) =>
    Analytics.log(EVENTS.CONNECTIVITY_BITBANDA_LOGIN_ERROR, { error }),
  failed: (error: string) => Analytics.log(EVENTS.CONNECTIVITY_BITPANDA_FAILED, { error }),
};

export const ScalableAnalytics = {
  started: (renew: boolean) => Analytics.log(EVENTS.CONNECTIVITY_SCALABLE_STARTED, { renew }),
  canceled: () => Analytics.log(EVENTS.CONNECTIVITY_SCALABLE_CANCEL),
  completed: () => Analytics.log(EVENTS.CONNECTIVITY_SCALABLE_COMPLETED),
  loadError: () => Analytics.log(EVENTS.CONNECTIVITY_SCALABLE_LOAD_ERROR),
  emailError: () => Analytics.log(EVENTS.CONNECTIVITY_SCALABLE_EMAIL_ERROR),
  brokerError: (error: string) => Analytics.log(EVENTS.CONNECTIVITY_SCALABLE_BANK_ERROR, { error }),
  failed: (error: string) => Analytics.log(EVENTS.CONNECTIVITY_SCALABLE_FAILED, { error }),
  secondFactorRequested: () => Analytics.log(EVENTS.CONNECTIVITY_SCALABLE_SECOND_FACTOR_REQUESTED),
  secondFactorTimeout: () =>
    Analytics.log(EVENTS.CONNECTIVITY_SCALABLE_SECOND_FACTOR_TIMEOUT_ERROR),
  secondFactorDeny: () => Analytics.log(EVENTS.CONNECTIVITY_SCALABLE_SECOND_FACTOR_DENY_ERROR),
};

export const TrAnalytics = {
  started: (renew: boolean) => Analytics.log(EVENTS.CONNECTIVITY_TRADE_REPUBLIC_STARTED, { renew }),
  continue: () => Analytics.log(EVENTS.CONNECTIVITY_TRADE_REPUBLIC_CONTINUE),
  phoneError: () => Analytics.log(EVENTS.CONNECTIVITY_TRADE_REPUBLIC_PHONE_ERROR),
  pinError: () => Analytics.log(EVENTS.CONNECTIVITY_TRADE_REPUBLIC_PIN_ERROR),
  canceled: () => Analytics.log(EVENTS.CONNECTIVITY_TRADE_REPUBLIC_CANCEL),
  brokerError: (error: string) =>
    Analytics.log(EVENTS.CONNECTIVITY_TRADE_REPUBLIC_BANK_ERROR, { error }),
  completed: () => Analytics.log(EVENTS.CONNECTIVITY_TRADE_REPUBLIC_COMPLETED),
  failed: (error: string) => Analytics.log(EVENTS.CONNECTIVITY_TRADE_REPUBLIC_FAILED, { error }),
  loadError: () => Analytics.log(EVENTS.CONNECTIVITY_TRADE_REPUBLIC_LOAD_ERROR),
};
