import type { FetchedUser } from '@korvane/auth';
import type { Currency } from '@korvane/gql';
import { DEVICE_UNIQUE_ID } from '@korvane/platform';
import { getSupportedAppLocale, getSupportedFeedLanguages } from '@korvane/translations';
import { Analytics, clearNullishFields, Logger, nullishItemListToItemList } from '@korvane/utils';
import { setMe } from '../../store/auth-slice';
import { services } from '../../store/services';
import { setSettings } from '../../store/settings-slice';
import { completeExplanatory } from '../../store/tracking-slice';

/** Stores the user that was just loaded, and identifies them to the analytics. */
export const onFetchedUser = (
  me: FetchedUser['me'],
  feedSettings: FetchedUser['feedSettings'],
  flags: Record<string, unknown>,
) => {
  const { currency, ...user } = me;
  const { dispatch } = services.store;
  dispatch(setMe(user));
  // A link may have skipped the introduction, which would otherwise follow and end at the sign-in.
  dispatch(completeExplanatory());
  dispatch(
    setSettings({
      locale: getSupportedAppLocale(me.language),
      currency: currency as Currency,
      feedLanguages: getSupportedFeedLanguages(nullishItemListToItemList(feedSettings?.languages)),
    }),
  );
  // Not awaited, because the sign-in doesn't depend on it.
  const traits = clearNullishFields({ ...me, feature_flags: flags });
  Analytics.identify(traits, DEVICE_UNIQUE_ID)?.catch((failure) =>
    Logger.error(`Analytics.identify failed: ${failure}`),
  );
};
