import { CustomActivityType, SystemActivityType } from '@korvane/gql';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { connectSandbox, control, Providers, Screens, signIn } from '../../testing/application';
import { getDescription } from './descriptions/get-description';
import { ReactionsScreen } from './ReactionsScreen';
import { getReactionRoutes } from './reaction-routes';
import type { ReactionsEntity } from './use-reactions-entity-query';

connectSandbox();

const post = (activity_type: string, more: object) => ({ activity_type, ...more });
const about = (...names: string[]) => ({
  securities: names.map((short_name) => ({ instrument: { short_name } })),
});

test.each([
  [post(CustomActivityType.OPINION, about('Apple', 'SAP')), 'Opinion: Apple, SAP'],
  [post(CustomActivityType.INVESTMENT_DECISION, { securities: [] }), 'Investment decision'],
  [
    post(CustomActivityType.SHARED, { reposted: { profile: { first_name: 'Lea' } } }),
    "Shared Lea's post",
  ],
  [
    post(SystemActivityType.BUY_TRANSACTION, {
      ...about('Apple'),
      data: { price: '12.5', price_currency: 'EUR' },
    }),
    'Bought Appleat€12.50/share',
  ],
  [post(SystemActivityType.BUY_TRANSACTION, { ...about('Apple'), data: {} }), 'Bought Apple'],
  [
    post(SystemActivityType.SELL_TRANSACTION, { data: { gains: { relative: -0.05 } } }),
    'Sold entire position with-5.00%',
  ],
  [post(SystemActivityType.SELL_TRANSACTION, { data: {} }), 'Sold'],
  [post(SystemActivityType.REMOVE_WATCHLIST, {}), ''],
  [{ message: 'Ask <profile:lea.fox> on <security:ABC:XY01>' }, 'Ask @lea.fox on $ABC'],
  [{ message: '' }, 'Comment was deleted'],
])('%j is described as "%s"', (entity, text) => {
  const { container } = render(getDescription(entity as unknown as ReactionsEntity), {
    wrapper: Providers,
  });
  expect(container.textContent).toBe(text);
});

test('there is a tab for all reactions if there are several kinds', () => {
  const [rockets, hearts] = [
    { reaction_type: ':rocket:', count: 2 },
    { reaction_type: ':red-heart:', count: 5 },
  ];
  expect(getReactionRoutes([rockets]).map(({ count }) => count)).toEqual([2]);
  expect(getReactionRoutes([rockets, hearts]).map(({ count }) => count)).toEqual([7, 2, 5]);
});

const open = (initialParams: object) =>
  render(<Screens screens={[{ name: 'REACTIONS', component: ReactionsScreen, initialParams }]} />, {
    wrapper: Providers,
  });

test.each([
  ['a lost answer', 'network'],
  ['an error of the server', 'error'],
])('opens a comment from a link, and offers a retry after %s', async (_, kind) => {
  await signIn('demo@example.com');
  const { parent } = JSON.parse(await (await control('thread', { count: 2 })).text());
  await control('answers', { operation: 'getComment', kind });
  open({ activity: 'ignored', comment: String(parent) });
  fireEvent.click(await screen.findByText('Try again'));
  await waitFor(() => expect(screen.queryByText('Try again')).toBeNull());
  expect(screen.queryByTestId('NOT_FOUND_SCREEN')).toBeNull();
});

test('a missing post shows that it was not found', async () => {
  open({ activity: 'gone' });
  expect(await screen.findByTestId('NOT_FOUND_SCREEN')).toBeTruthy();
});
