import type { Services } from '../services.ts';
import { createBanks } from './banks-operations.ts';
import { bankPage } from './banks-page.ts';
import { createFlanks, createFlanksPage } from './flanks.ts';
import { createPlaid, createPlaidPage } from './plaid.ts';
import { createVisitPage } from './visited-page.ts';
import { createVisits } from './visits.ts';

/** Providers that are connected on their own pages. */
export function createVisitedProviders(services: Services) {
  const visits = createVisits(services.clock);
  return {
    page: createVisitPage(
      { Flanks: createFlanksPage(visits), Openbanking: bankPage, Plaid: createPlaidPage(visits) },
      visits,
      services,
    ),
    subjects: [createBanks(visits), createFlanks(visits), createPlaid(visits)],
  };
}
