import { useCommentCreate } from '@korvane/activities';
import { ClientAuth } from '@korvane/auth';
import {
  PortfolioImportContextProvider,
  useCreateTransactions,
  useFileImport,
  useImportFiles,
} from '@korvane/connections';
import { Currency, DashboardKind } from '@korvane/gql';
import { AGGREGATED, useCreateDashboard } from '@korvane/portfolio';
import { Logger, Toast } from '@korvane/utils';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { connectSandbox, Providers, signIn } from '../../testing/application';
import { useDeleteAllTransactions } from '../transactions/deletion/use-delete-all-transactions';

connectSandbox();
afterEach(() => jest.restoreAllMocks());

const isin = 'US0378331005';
const LINE = { isin, type: 'buy', datetime: '2024-03-01T00:00:00Z', price: 9, shares: 1 };
const FILE = { uri: 'file:///statement.csv', name: 'statement.csv', activities: [LINE] };

/** Tasks that ask the API something, and then change something. */
const TASKS = {
  'the second attempt to send a comment': () => {
    const { handleCreateComment } = useCommentCreate({ activityCode: 'abc' });
    return () => handleCreateComment('By the former member', { since: Date.now() });
  },
  'an import that looks for duplicates': () => {
    const [{ activitiesWithCurrency }, { setImporting }] = useFileImport({
      currency: Currency.EUR,
      defaultFileItems: [FILE],
    });
    const create = useCreateDashboard();
    const getDashboard = async () => {
      const created = await create({ name: 'Imported', kind: DashboardKind.IMPORT });
      return { id: created?.id ?? 0, uuid: created?.uuid ?? '' };
    };
    return useImportFiles(activitiesWithCurrency, {
      ...useCreateTransactions({ getDashboard }),
      finishImport: async () => {},
      setDuplicatedTransactions() {},
      setImporting,
    });
  },
  'the deletion of a position': () =>
    useDeleteAllTransactions({ isin, dashboardUuid: AGGREGATED, onCompleted() {} }),
};

test.each<[string, useTask: () => () => unknown, portfolioUUID?: string]>([
  ...Object.entries(TASKS),
  ['an import into a chosen portfolio', TASKS['an import that looks for duplicates'], 'chosen'],
])('%s doesn’t go on as the next member', async (...row) => {
  const [, useTask, portfolioUUID] = row;
  jest.spyOn(Logger, 'error').mockImplementation();
  const show = jest.spyOn(Toast, 'error');
  await signIn('demo@example.com');
  const former = ClientAuth.getToken() ?? '';
  const answers = Promise.withResolvers<void>();
  const sent: { token: string; body: string }[] = [];
  const ask = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    const token = new Headers(options?.headers).get('authorization') ?? '';
    sent.push({ token, body: String(options?.body) });
    const answer = await ask(address, options);
    if (token.includes(former)) await answers.promise;
    return answer;
  });

  const wrapper = ({ children }: { children: ReactNode }) => (
    <Providers>
      <PortfolioImportContextProvider value={{ portfolioUUID }}>
        {children}
      </PortfolioImportContextProvider>
    </Providers>
  );
  const { result } = renderHook(useTask, { wrapper });
  act(() => void result.current());
  await waitFor(() => expect(sent).toHaveLength(1));
  act(() => ClientAuth.logout());
  await signIn('private@example.com');
  answers.resolve();
  await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  expect(sent.filter(({ body }) => /"query":"\s*mutation/.test(body))).toEqual([]);
  expect(show).not.toHaveBeenCalled();
});
