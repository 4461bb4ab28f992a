type Params = { signature?: unknown; params?: Params };

/**
 * A route's parameters as a report may carry them. The links in our mails are signed, and whoever
 * knows the signature can use the link.
 */
export const withoutSecrets = ({ signature: _, params, ...others }: Params): object =>
  params ? { ...others, params: withoutSecrets(params) } : others;
