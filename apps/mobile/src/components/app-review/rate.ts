import { requestRating } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { APP_STORE_ID } from '../../utils/config';
import { AppReview } from './app-review';

/** Leads to the store's own question; whether somebody answers it remains unknown. */
export const rate = (canOpenStore: boolean) => {
  requestRating?.({ appleId: APP_STORE_ID, canOpenStore }).catch(Logger.error);
  AppReview.instance().markAsReviewed();
};
