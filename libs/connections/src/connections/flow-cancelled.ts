/** Says that nothing went wrong: the person didn't want to go on. */
export class FlowCancelledError extends Error {
  override name = 'FlowCancelledError';

  constructor() {
    super('User cancelled the flow.');
  }
}

/** How the pages of providers tell that somebody has closed them. */
export const CANCELLED_ERRORS_CONTENT = [
  'org.openid.appauth.general error -3',
  'org.openid.appauth.general-Fehler -3.',
  'User cancelled flow',
];

export const isFlowCancelled = (error: unknown) =>
  CANCELLED_ERRORS_CONTENT.some((text) => String(error).includes(text));
