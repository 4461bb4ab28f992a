import { notifications } from './notifications.ts';
import { instrumentOperations } from './operations.ts';
import { priceOperations } from './price-operations.ts';
import { ratingOperations } from './rating-operations.ts';

/** The subjects about instruments. Guests can use all of them. */
export const instruments = [instrumentOperations, notifications, priceOperations, ratingOperations];
