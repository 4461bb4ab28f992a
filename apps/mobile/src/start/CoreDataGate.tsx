import { readUserQuery } from '@korvane/auth';
import { useQueryClient } from '@korvane/query';
import { FeatureFlagsProvider, Logger, sleep, useMountEffect } from '@korvane/utils';
import { type ReactNode, useEffect, useState } from 'react';
import { showStoredUser } from '../features/auth/show-stored-user';
import { useCurrentUser } from '../features/auth/use-current-user';
import { usePreparePortfolio } from '../features/portfolio/use-prepare-portfolio';
import { isOpenedByLink } from '../navigation/browser';
import { getUserLandingRoute } from '../navigation/landing-route';
import { redirectToOnboarding } from '../navigation/redirect-to-onboarding';
import { ROUTE } from '../navigation/route';
import { FeatureFlagsSyncComponent, getUnleashClient } from '../store/feature-flags';
import { useToken, useUserLanding } from '../store/selectors/user';
import { TAB_STACKS } from './navigators/tab-stacks';
import { hideSplash } from './splash';

/** After this time the screens open without an answer, because they can show stored data. */
const LOAD_TIMEOUT_MS = 5000;

/** Draws the screens once the first one has its data and its code. */
export const CoreDataGate = ({ children }: { children: ReactNode }) => {
  const queryClient = useQueryClient();
  const token = useToken();
  // Android may create the screens again while the code keeps running.
  const [isOpen, setIsOpen] = useState(!token || readUserQuery(queryClient) !== null);
  const loadUser = useCurrentUser();
  const preparePortfolio = usePreparePortfolio();
  const landing = useUserLanding();

  /** Never fails. Resolves to true if the user is loaded and needs no onboarding. */
  const load = async () => {
    showStoredUser(queryClient);
    try {
      const { onboarding } = await loadUser();
      return !redirectToOnboarding(onboarding);
    } catch (error) {
      Logger.error(error);
      return false;
    }
  };

  // Only for a restored session. The sign-in screens load the user themselves.
  useMountEffect(() => {
    if (!token) return;
    const user = load();
    const [, { screen }] = getUserLandingRoute(landing);
    // After a link, the user's own tab is not the first screen.
    const code = !isOpenedByLink && screen && TAB_STACKS[screen].prefetch();
    if (code && screen === ROUTE.MAIN.DASHBOARD.stack) preparePortfolio(user).catch(() => {});
    Promise.race([Promise.all([user, code]), sleep(LOAD_TIMEOUT_MS)]).then(() => setIsOpen(true));
  });
  // The API has rejected the token.
  if (!token && !isOpen) setIsOpen(true);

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
