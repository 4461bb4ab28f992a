import type { RatingRequest } from './rating-request';

/** Not available in browsers, because the web application is in no store. */
export const requestRating: ((request: RatingRequest) => Promise<void>) | undefined = undefined;
