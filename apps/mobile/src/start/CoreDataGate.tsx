import { ClientAuth } from '@korvane/auth';
import { isPassing } from '@korvane/query';
import { FeatureFlagsProvider, Logger, sleep, useMountEffect } from '@korvane/utils';
import { type ReactNode, useEffect, useState } from 'react';
import { endLostSession } from '../features/auth/end-lost-session';
import { useFetchUser } from '../features/auth/use-fetch-user';
import { usePreparePortfolio } from '../features/portfolio/use-prepare-portfolio';
import { isOpenedByLink } from '../navigation/browser';
import { getUserLandingRoute } from '../navigation/landing-route';
import { redirectToOnboarding } from '../navigation/redirect-to-onboarding';
import { ROUTE } from '../navigation/route';
import { FeatureFlagsSyncComponent, getUnleashClient } from '../store/feature-flags';
import { useToken, useUserLanding } from '../store/selectors/user';
import { TAB_STACKS } from './navigators/tab-stacks';
import { hideSplash } from './splash';

/** A slow server must not keep anybody from what is on the device. */
const PATIENCE = 5000;

/** Holds the screens back until the data and the code are here that the first of them needs. */
export const CoreDataGate = ({ children }: { children: ReactNode }) => {
  const token = useToken();
  const [isOpen, setIsOpen] = useState(!token);
  const load = useLoadCoreData();
  const preparePortfolio = usePreparePortfolio();
  const landing = useUserLanding();

  // Only for the session of the last run; later sign-ins fetch their user themselves.
  useMountEffect(() => {
    if (!token) return;
    const person = load(token);
    const [, { screen }] = getUserLandingRoute(landing);
    // Whoever follows a link comes to their own tab later.
    const code = !isOpenedByLink && screen && TAB_STACKS[screen].prefetch();
    if (code && screen === ROUTE.MAIN.DASHBOARD.stack) preparePortfolio(person).catch(() => {});
    Promise.race([Promise.all([person, code]), sleep(PATIENCE)]).then(() => setIsOpen(true));
  });

  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(hideSplash);
    return () => clearTimeout(timer);
  }, [isOpen]);

  if (!isOpen) return null;
  return (
    <FeatureFlagsProvider
      unleashClient={getUnleashClient()}
      FeatureFlagsSyncComponent={FeatureFlagsSyncComponent}
    >
      {children}
    </FeatureFlagsProvider>
  );
};

/**
 * Never fails. Who is refused by the server is signed out; who can't reach it is not. Tells whether
 * it is known who is here, and that they go on to their own screens.
 */
const useLoadCoreData = () => {
  const fetchUser = useFetchUser();

  return async (token: string) => {
    try {
      const { onboarding } = await fetchUser({ token });
      return !redirectToOnboarding(onboarding);
    } catch (error) {
      Logger.error(error);
      // Somebody else may have signed in since.
      if (!isPassing(error) && ClientAuth.getToken() === token) endLostSession();
      return false;
    }
  };
};
