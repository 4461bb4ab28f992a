import { LocalState } from '@apollo/client/local-state';

type Options = Parameters<LocalState['execute']>[0];

/**
 * Fields that only the application knows are read by the rules of the cache, so answers go there as
 * they are. Looking through each of them for such fields takes as long as storing it.
 */
export class CachedFields extends LocalState {
  override async execute<Data>(options: Options) {
    const { fetchPolicy, remoteResult } = options;
    const isStored = remoteResult && fetchPolicy !== 'no-cache';
    return isStored ? (remoteResult as never) : super.execute<Data>(options as never);
  }
}
