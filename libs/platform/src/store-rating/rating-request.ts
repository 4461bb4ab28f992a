export interface RatingRequest {
  /** The application's id in Apple's store, or an empty text before it is published. */
  appleId: string;
  /** Whether to open the store's page if the system has no dialog for ratings. */
  canOpenStore: boolean;
}
