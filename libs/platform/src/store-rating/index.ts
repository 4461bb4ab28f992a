import type { RatingRequest } from './rating-request';

/** Lets somebody rate the application in its store; what is opened in a browser is in none. */
export const requestRating: ((request: RatingRequest) => Promise<void>) | undefined = undefined;
