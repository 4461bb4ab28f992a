import { notifications } from './notifications.ts';
import { instrumentOperations } from './operations.ts';
import { priceOperations } from './price-operations.ts';
import { ratingOperations } from './rating-operations.ts';

/** What the API tells about instruments. All of it is open to guests. */
export const instruments = [instrumentOperations, notifications, priceOperations, ratingOperations];
