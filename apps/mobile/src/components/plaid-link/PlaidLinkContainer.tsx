/*
 * Connects the promise-based `openPlaidLink` to React: a request becomes a `visit` in state, and
 * ending the page resolves that visit's promise. It must be mounted before a request is made.
 */
import { type ComponentProps, type ComponentType, useEffect, useState } from 'react';
import type { PlaidLink } from './PlaidLink';
import { bindPlaidLink } from './plaid-link';

type Visit = { linkToken: string; isOpen: boolean; resolve: (publicToken?: string) => void };

/** Draws the page of Plaid over whichever screen asks for it. */
export const PlaidLinkContainer = () => {
  const [visit, setVisit] = useState<Visit>();
  useEffect(
    () =>
      bindPlaidLink(
        (linkToken) =>
          new Promise((resolve) => {
            // A new request ends the former one with undefined, so its caller isn't left waiting.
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
    // The visit is kept, so the page stays mounted and receives `open` as false.
    setVisit({ ...visit, isOpen: false });
  };
  return <LazyPage linkToken={visit.linkToken} onEnd={end} open={visit.isOpen} />;
};

/** Its code runs when it is first needed. */
const LazyPage = (props: ComponentProps<typeof PlaidLink>) => {
  const Page: ComponentType<typeof props> = require('./PlaidLink').PlaidLink;
  return <Page {...props} />;
};
