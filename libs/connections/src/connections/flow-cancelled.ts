/** Thrown when the user cancels. It isn't shown as an error. */
export class FlowCancelledError extends Error {
  override name = 'FlowCancelledError';

  constructor() {
    super('User cancelled the flow.');
  }
}

/** Messages of providers' pages when the user closes them. */
export const CANCELLED_ERRORS_CONTENT = [
  'org.openid.appauth.general error -3',
  'org.openid.appauth.general-Fehler -3.',
  'User cancelled flow',
];

export const isFlowCancelled = (error: unknown) =>
  CANCELLED_ERRORS_CONTENT.some((text) => String(error).includes(text));
