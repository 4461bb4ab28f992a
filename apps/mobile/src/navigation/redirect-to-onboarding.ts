import { ROUTE } from './route';
import { reset } from './service';

/** Sends a person who hasn't finished getting to know the application back there; true if it did. */
export const redirectToOnboarding = (onboarding?: { status?: string | null } | null): boolean => {
  if (!onboarding || onboarding.status === 'COMPLETED') return false;
  reset({ index: 0, routes: [{ name: ROUTE.ONBOARDING.stack }] });
  return true;
};
