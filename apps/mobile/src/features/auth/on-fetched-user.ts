import { ClientAuth, type FetchedUser } from '@korvane/auth';
import type { Currency } from '@korvane/gql';
import { DEVICE_UNIQUE_ID } from '@korvane/platform';
import { getSupportedAppLocale, getSupportedFeedLanguages } from '@korvane/translations';
import {
  Analytics,
  clearNullishFields,
  Logger,
  nullishItemListToItemList,
  updateFeatureFlags,
} from '@korvane/utils';
import { isEqual } from 'es-toolkit/predicate';
import { setMe } from '../../store/auth-slice';
import { getUnleashClient } from '../../store/feature-flags';
import { services } from '../../store/services';
import { setSettings } from '../../store/settings-slice';
import { completeExplanatory } from '../../store/tracking-slice';

type Fetched = Pick<FetchedUser, 'feedSettings' | 'me'>;

/** To be called when the user was loaded for the first time with this token. */
export const onFetchedUser = async (token: string | null, fetched: Fetched) => {
  const flags = await updateFeatureFlags(getUnleashClient(), fetched.me);
  if (ClientAuth.getToken() !== token) throw new Error('The session has ended meanwhile.');
  storeUser(fetched);
  // A link may have skipped the introduction, which would otherwise follow and end at the sign-in.
  services.store.dispatch(completeExplanatory());
  // Not awaited, because the sign-in doesn't depend on it.
  const traits = clearNullishFields({ ...fetched.me, feature_flags: flags });
  Analytics.identify(traits, DEVICE_UNIQUE_ID)?.catch((failure) =>
    Logger.error(`Analytics.identify failed: ${failure}`),
  );
};

/** Feature flags and analytics follow the stored user, so an unchanged one stays the same object. */
export const storeUser = ({ me, feedSettings }: Fetched) => {
  const { currency, ...user } = me;
  const { dispatch, getState } = services.store;
  if (!isEqual(user, getState().auth.user)) dispatch(setMe(user));
  dispatch(
    setSettings({
      locale: getSupportedAppLocale(me.language),
      currency: currency as Currency,
      feedLanguages: getSupportedFeedLanguages(nullishItemListToItemList(feedSettings?.languages)),
    }),
  );
};
