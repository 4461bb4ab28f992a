import { fail } from '../api/errors.ts';
import type { Subject } from '../api/subject.ts';
import { beginVisit, type Start } from './begin-visit.ts';
import { bringAccounts } from './visited-accounts.ts';
import { type Provider, VISIT_PATH } from './visited-page.ts';
import type { Visit, Visits } from './visits.ts';

const TYPE = 'Flanks';
const RETURN_PATH = '/portfolio-import/connection/flanks/w';

export const createFlanksPage = (visits: Visits): Provider => {
  const lead = (answer: (visit: Visit) => Record<string, string>) => (visit: Visit) =>
    `${visit.back}?${new URLSearchParams(answer(visit))}`;
  const allow = lead((visit) => ({ code: visits.seal(visit) }));
  return {
    title: 'Sign in to let Flanks read your account for Korvane.',
    ways: {
      investor: { meaning: 'has one account', lead: allow },
      family: { meaning: 'has two accounts', lead: allow },
      checked: {
        meaning: 'has to come back later: the broker checks the access for up to 72 hours',
        lead: lead(() => ({ delayed: 'true' })),
      },
      unlucky: {
        meaning: 'gets an error of Flanks',
        lead: lead(() => ({ error: 'INTERNAL_ERROR' })),
      },
      late: {
        meaning: 'is too late: the answer is no longer valid',
        lead: lead(() => ({ code: 'expired' })),
      },
    },
  };
};

/** Brokers that are connected through Flanks. */
export const createFlanks = (visits: Visits): Subject => ({
  signedIn: {
    createFlanksConnection({ payload }: { payload?: { code?: string | null } | null }, context) {
      const visit = visits.redeem(context.account.id, TYPE, payload?.code ?? '');
      if (!visit) {
        return fail(400, 'This code is invalid or too old.');
      }
      return { slug: bringAccounts(visit, context).slug };
    },
    createFlanksWebform({ payload }: { payload?: Start | null }, context) {
      const page = { back: context.origin + RETURN_PATH, type: TYPE } as const;
      const secret = beginVisit(visits, page, payload, context);
      return { link: context.origin + VISIT_PATH + secret };
    },
  },
});
