import type { Auth } from '@korvane/auth';
import type { FlagClient } from '@korvane/utils';

const prompt = {
  setup(_store: object, _auth: Auth, _flags: FlagClient) {},
  open() {},
  /** After something that makes people content. */
  openAfterAction() {},
};

/** Asks for a rating at a good moment; it never does so yet. */
export const AppReview = { instance: () => prompt };

export const AppReviewContainer = () => null;
