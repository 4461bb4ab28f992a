import { LocalState } from '@apollo/client/local-state';

type Options = Parameters<LocalState['execute']>[0];

/**
 * Doesn't search answers for `@client` fields when they are stored: the rules of the cache provide
 * these fields, and the search takes as long as storing the answer.
 */
export class CachedFields extends LocalState {
  override async execute<Data>(options: Options) {
    const { fetchPolicy, remoteResult } = options;
    const isStored = remoteResult && fetchPolicy !== 'no-cache';
    return isStored ? (remoteResult as never) : super.execute<Data>(options as never);
  }
}
