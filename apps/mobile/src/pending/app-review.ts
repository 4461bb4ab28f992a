import type { Auth } from '@korvane/auth';
import type { getUnleashClient } from './feature-flags';

const prompt = {
  setup(_store: object, _auth: Auth, _flags: ReturnType<typeof getUnleashClient>) {},
  open() {},
};

/** Asks for a rating at a good moment; it never does so yet. */
export const AppReview = { instance: () => prompt };

export const AppReviewContainer = () => null;
