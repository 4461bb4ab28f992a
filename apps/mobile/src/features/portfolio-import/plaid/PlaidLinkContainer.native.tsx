import { useEffect, useState } from 'react';
import { makeLazyComponent } from '../../../navigation/make-lazy-component';
import { bindSandboxPage } from './plaid-link';

const LazyPage = makeLazyComponent(async () => {
  const { PlaidLink } = await import('./PlaidLink');
  return PlaidLink;
});

type Visit = { linkToken: string; isOpen: boolean; resolve: (publicToken?: string) => void };

/** Shows the page with which the sandbox simulates Plaid above the current screen. */
export const PlaidLinkContainer = () => {
  const [visit, setVisit] = useState<Visit>();
  useEffect(
    () =>
      bindSandboxPage(
        (linkToken) =>
          new Promise((resolve) => {
            setVisit((former) => {
              former?.resolve();
              return { linkToken, isOpen: true, resolve };
            });
          }),
      ),
    [],
  );
  if (!visit) return null;

  const end = (publicToken?: string) => {
    visit.resolve(publicToken);
    setVisit({ ...visit, isOpen: false });
  };
  return <LazyPage linkToken={visit.linkToken} onEnd={end} open={visit.isOpen} />;
};
