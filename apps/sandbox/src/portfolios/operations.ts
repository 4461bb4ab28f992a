import type { Subject } from '../api/subject.ts';

export const portfolios: Subject = {
  signedIn: {
    getDashboards: (_, { account, store }) =>
      store.state.portfolios.filter(({ owner }) => owner === account.id),
  },
};
