import type { Auth } from '@korvane/auth';
import type { AppStore } from '../start/store';
import type { getUnleashClient } from './feature-flags';

const prompt = {
  setup(_store: AppStore, _auth: Auth, _flags: ReturnType<typeof getUnleashClient>) {},
  open() {},
};

/** Asks for a rating at a good moment; it never does so yet. */
export const AppReview = { instance: () => prompt };

export const AppReviewContainer = () => null;
