import { ActivityAccess } from '@korvane/gql';
import { getBaseDashboard, getDashboard } from '@korvane/portfolio';
import { Analytics } from '@korvane/utils';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { type ReactNode, useState } from 'react';
import { ROUTE } from '../../../navigation/route';
import { navigate } from '../../../navigation/service';
import {
  connectSandbox,
  Providers,
  queryClient,
  Screens,
  signIn,
  store,
} from '../../../testing/application';
import { ManageTransaction } from '../general/ManageTransaction';
import { type PostCreation, PostCreationContextProvider } from '../post-creation-context';
import { defaultPost, type PostInstrument, type PostTransaction } from '../post-form';
import { getCreateActivityPayload, getUpdateActivityPayload } from '../publishing/activity-payload';
import { useGiphy } from './gifs/use-giphy';
import { addInstrument } from './instruments/use-handle-search-select';
import { PortfolioScreen } from './portfolio/PortfolioScreen';
import { TransactionsScreen } from './trades/TransactionsScreen';

connectSandbox();

const { GENERAL, PORTFOLIO, TRANSACTIONS } = ROUTE.POST_CREATION;
const SCREENS = [
  { name: GENERAL, component: ManageTransaction },
  { name: PORTFOLIO, component: PortfolioScreen, options: { headerShown: true } },
  { name: TRANSACTIONS, component: TransactionsScreen },
];

let composer: PostCreation;

const Composer = ({ children }: { children: ReactNode }) => {
  const [post, setPost] = useState(defaultPost);
  composer = { post, handleChange: (change) => setPost({ ...post, ...change }) };
  return (
    <Providers>
      <PostCreationContextProvider value={composer}>{children}</PostCreationContextProvider>
    </Providers>
  );
};

const open = (picker: typeof PORTFOLIO | typeof TRANSACTIONS) => {
  render(<Screens screens={SCREENS} />, { wrapper: Composer });
  act(() => navigate(picker));
};

const written = { contents: defaultPost.description_delta, hashtags: [] };

test('a trade hides its amount at first, and can show it only if its portfolio allows that', async () => {
  await signIn('demo@example.com');
  open(TRANSACTIONS);
  const [trade] = await screen.findAllByTestId(/^POST_CREATION_TRANSACTIONS_ITEM_/);
  fireEvent.click(trade as HTMLElement);
  const toggle = await screen.findByText('Show total amount');
  const readCard = () => screen.getByTestId('POST_TRANSACTION_VIEW').textContent;
  // The price of one share is always visible; a second price is the total amount.
  const withAmount = /\d\.\d\d.*\d\.\d\d/;
  expect(readCard()).not.toMatch(withAmount);
  const created = await getCreateActivityPayload(queryClient, composer.post, written);
  expect(created.transaction).toMatchObject({ covered_amount: true });
  fireEvent.click(toggle);
  expect(readCard()).toMatch(withAmount);

  const transaction = { ...composer.post.transaction, prevent_show_amount: true };
  act(() => composer.handleChange({ transaction: transaction as PostTransaction }));
  expect(readCard()).not.toMatch(withAmount);
  expect(screen.queryByText(/total amount/)).toBeNull();
  const changed = await getUpdateActivityPayload(queryClient, composer.post, written);
  expect(changed.transaction).toMatchObject({ covered_amount: true });
});

test.each([
  [undefined, true],
  ['Relative Values', true],
  ['Absolute Values', false],
])('a request for opinions with "%s" hides the amounts: %s', async (shown, is_covered) => {
  const log = jest.spyOn(Analytics, 'log');
  await signIn('demo@example.com');
  open(PORTFOLIO);
  act(() => composer.handleChange({ access_type: ActivityAccess.PRIVATE }));
  fireEvent.click(await screen.findByText('Long-term'));
  if (shown) fireEvent.click(screen.getByRole('radio', { name: shown }));
  fireEvent.click(await screen.findByText('Done'));
  const post = await getCreateActivityPayload(queryClient, composer.post, written);
  const { access_type, data } = post;
  expect(access_type).toBe('PRIVATE');
  const uuid = data.dashboard?.link.split('/').at(-1) ?? '';
  expect(log.mock.lastCall).toMatchObject(['shared_dashboard_created', { code: uuid, is_covered }]);
  await act(() => store.dispatch(getBaseDashboard({ uuid })));
  expect(getDashboard(store.getState(), uuid)).toMatchObject({ loaded: true, is_covered });
});

const toInstrument = (symbol: string) => ({ symbol }) as PostInstrument;

test.each([
  ['ABC', 'D', 'ABCD'],
  ['ABC', 'A', 'ABC'],
  ['ABCDEFGHIJ', 'K', 'BCDEFGHIJK'],
  ['ABCDEFGHIJ', 'C', 'ABCDEFGHIJ'],
])('with %s selected, adding %s results in %s', (chosen, added, expected) => {
  const instruments = addInstrument([...chosen].map(toInstrument), toInstrument(added));
  expect(instruments.map(({ symbol }) => symbol).join('')).toBe(expected);
});

/** Simulates the GIF service. Each request waits until the test answers it. */
const simulateService = (total_count: number) => {
  const requests: { text: string; offset: number; answer: () => void }[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation((url) => {
    const query = new URL(String(url)).searchParams;
    const [text, offset] = [query.get('q') ?? '', Number(query.get('offset'))];
    const length = Math.min(Number(query.get('limit')), total_count - offset);
    const data = Array.from({ length }, (_, index) => ({ id: `${text} ${offset + index}` }));
    const { promise, resolve } = Promise.withResolvers<Response>();
    const body = { data, pagination: { total_count } };
    requests.push({
      text,
      offset,
      answer: () => resolve({ ok: true, json: async () => body } as Response),
    });
    return promise;
  });
  return requests;
};

test('GIFs load page by page without duplicates, and late answers to an older search are ignored', async () => {
  const requests = simulateService(15);
  const { result } = renderHook(() => useGiphy());
  const getIds = () => result.current.found.list.map(({ id }) => id);
  await waitFor(() => expect(requests).toHaveLength(1));
  act(() => result.current.fetchMore());
  act(() => requests[0]?.answer());
  await waitFor(() => expect(getIds()).toHaveLength(12));

  act(() => result.current.fetchMore());
  act(() => result.current.fetchMore());
  act(() => requests[1]?.answer());
  await waitFor(() => expect(getIds()).toHaveLength(15));
  act(() => result.current.fetchMore());
  expect(requests.map(({ text, offset }) => [text, offset])).toEqual([
    ['economy', 0],
    ['economy', 12],
  ]);

  act(() => result.current.handleChange('bull'));
  await waitFor(() => expect(requests).toHaveLength(3));
  act(() => result.current.handleChange('bear'));
  await waitFor(() => expect(requests).toHaveLength(4));
  act(() => requests[3]?.answer());
  await waitFor(() => expect(getIds()[0]).toBe('bear 0'));
  await act(async () => requests[2]?.answer());
  expect(getIds()[0]).toBe('bear 0');
});
