import { requestRating } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { APP_STORE_ID } from '../../utils/config';
import { AppReview } from './app-review';

/** Opens the rating dialog of the app store. Whether the user rates isn't known. */
export const rate = (canOpenStore: boolean) => {
  requestRating?.({ appleId: APP_STORE_ID, canOpenStore }).catch(Logger.error);
  AppReview.instance().markAsReviewed();
};
