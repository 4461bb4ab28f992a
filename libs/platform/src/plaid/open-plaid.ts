interface Options {
  /** From the API. */
  linkToken: string;
  /** The address of Plaid's script. Only browsers need it. */
  script: string;
  /**
   * Closes Plaid's pages, as if the user had left them. Phones can only do that before they are shown.
   */
  signal: AbortSignal;
}

/**
 * Shows Plaid's pages above the application, on which the user connects a bank. Resolves with the
 * token of the connected account, or undefined if the user has left the pages.
 */
export type OpenPlaid = (options: Options) => Promise<string | undefined>;
