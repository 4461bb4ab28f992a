/** @jest-environment-options {"customExportConditions": ["node"]} */
import { act, render, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { PricingProvider } from './PricingProvider';
import { startQuotesServer } from './testing/quotes-server';
import { usePriceSubscription } from './use-price-subscription';

type Props = Partial<Parameters<typeof usePriceSubscription>[0]>;

let server: Awaited<ReturnType<typeof startQuotesServer>>;
beforeEach(async () => {
  server = await startQuotesServer();
});
afterEach(() => server.close());

const Price = (props: Props) =>
  usePriceSubscription({ isin: 'A', currency: 'EUR', value: 0, ...props });

const Page = ({ children, onDraw }: { children: ReactNode; onDraw: () => void }) => {
  onDraw();
  return children;
};

const draw = (props: Props) => {
  const onDraw = jest.fn();
  const tree = (next: Props) => (
    <PricingProvider url={server.url}>
      <Page onDraw={onDraw}>
        <Price {...next} />
      </Page>
    </PricingProvider>
  );
  const { container, rerender, unmount } = render(tree(props));
  return {
    change: (next: Props) => rerender(tree(next)),
    shows: (price: number) => waitFor(() => expect(container.textContent).toBe(`${price}`)),
    onDraw,
    unmount,
  };
};

const asks = (...expected: string[]) => waitFor(() => expect(server.asked).toEqual(expected));

test('a quote replaces the given price, and renders only the component that uses it', async () => {
  const { change, shows, onDraw } = draw({});
  change({ value: 5 });
  await shows(5);
  await asks('connected', 'subscribe A');
  onDraw.mockClear();
  server.quote('A', 6);
  await shows(6);
  expect(onDraw).not.toHaveBeenCalled();

  // The caller passes 0 while it's loading.
  change({ value: 0 });
  await shows(6);
  change({ value: 7 });
  await shows(7);
  change({ value: 7, isin: 'B' });
  await asks('connected', 'subscribe A', 'unsubscribe A', 'subscribe B');
});

test('keeps the last price when not focused; shows the given one if not subscribed', async () => {
  const { change, shows } = draw({ value: 5 });
  await asks('connected', 'subscribe A');
  server.quote('A', 6);
  await shows(6);
  change({ value: 5, options: { focused: false } });
  await asks('connected', 'subscribe A', 'unsubscribe A');
  await shows(6);
  change({ value: 5, options: { subscribe: false } });
  await shows(5);
});

test('closes the connection in the background, offline and when unmounted', async () => {
  const { unmount } = draw({});
  const seen = ['connected', 'subscribe A'];
  await asks(...seen);

  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  const onLine = jest.spyOn(navigator, 'onLine', 'get');
  const change = (event: string, target: EventTarget) =>
    act(() => target.dispatchEvent(new Event(event)));
  visibility.mockReturnValue('hidden');
  change('visibilitychange', document);
  await asks(...seen, 'gone');
  visibility.mockReturnValue('visible');
  change('visibilitychange', document);
  await asks(...seen, 'gone', ...seen);

  onLine.mockReturnValue(false);
  change('offline', window);
  await asks(...seen, 'gone', ...seen, 'gone');
  onLine.mockReturnValue(true);
  change('online', window);
  await asks(...seen, 'gone', ...seen, 'gone', ...seen);

  unmount();
  await asks(...seen, 'gone', ...seen, 'gone', ...seen, 'gone');
});
