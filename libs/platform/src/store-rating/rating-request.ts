export interface RatingRequest {
  /** The number that Apple's store has given the application; empty before there is one. */
  appleId: string;
  /** Whether the store's page may open where the system has no question of its own. */
  canOpenStore: boolean;
}
