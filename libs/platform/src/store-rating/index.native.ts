import { isAvailableAsync, requestReview } from 'expo-store-review';
import { Linking } from 'react-native';
import { APPLICATION_ID } from '../application-id';
import { IS_IOS } from '../device';
import type { RatingRequest } from './rating-request';

export const requestRating: ((request: RatingRequest) => Promise<void>) | undefined = async ({
  appleId,
  canOpenStore,
}) => {
  if (await isAvailableAsync()) return requestReview();
  if (!canOpenStore || (IS_IOS && !appleId)) return;
  await Linking.openURL(
    IS_IOS
      ? `itms-apps://apps.apple.com/app/id${appleId}?action=write-review`
      : `market://details?id=${APPLICATION_ID}`,
  );
};
