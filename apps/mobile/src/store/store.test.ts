import { Auth, logoutActionCreator, setMeActionCreator } from '@korvane/auth';
import { keyValueStorage, otherWindows, secureStorage } from '@korvane/platform';
import type { QueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { waitFor } from '@testing-library/react';
import { createStore, type RootState } from './';
import { setFirebaseToken, setToken } from './auth-slice';
import {
  clearComment,
  clearPost,
  clearTransactionForm,
  keepTransactionForm,
  setComment,
  setPost,
  transactionFormDraftSelector,
} from './drafts-slice';
import { complete } from './feature-onboarding-slice';
import { migrate, type StoredState } from './migrations';
import type { Persistor } from './persistence';
import { defaultPost } from './post-form';
import selectors from './selectors';
import { setFeedFilter, setSettings, toggleTheme } from './settings-slice';
import { restoreToken } from './token-vault';
import { addLastSearched, removeLastSearched } from './tracking-slice';

const ENTRY = 'persist:root';

const runs: Persistor[] = [];

const start = () => {
  const run = createStore({}, new Auth(), {} as QueryClient);
  runs.push(run.persistor);
  return run;
};

/** A start up to the moment at which the screens are shown. */
const restored = async () => {
  const { store, persistor } = start();
  await persistor.restored;
  await restoreToken(store);
  return { store, persistor };
};

const stored = () => {
  const slices: Record<string, string> = JSON.parse(localStorage.getItem(ENTRY) ?? '{}');
  return Object.fromEntries(Object.entries(slices).map(([key, text]) => [key, JSON.parse(text)]));
};

const store = (slices: Record<string, unknown>) =>
  localStorage.setItem(
    ENTRY,
    JSON.stringify(
      Object.fromEntries(
        Object.entries(slices).map(([key, slice]) => [
          key,
          typeof slice === 'string' ? slice : JSON.stringify(slice),
        ]),
      ),
    ),
  );

beforeEach(() => localStorage.clear());
afterEach(async () => {
  jest.restoreAllMocks();
  // An ended process writes nothing any more.
  await Promise.all(runs.map((persistor) => persistor.save()));
  for (const persistor of runs.splice(0)) persistor.stop();
});

test('who is signed in and a changed setting survive a restart; what lasts for one run doesn’t', async () => {
  const first = await restored();
  const user = { id: 7, email: 'clara@example.com' };
  first.store.dispatch(setMeActionCreator(user as never));
  first.store.dispatch(toggleTheme('dark'));
  first.store.dispatch({ type: 'helpers/toggleTouchActive', payload: true });
  await first.persistor.save();

  const { auth, settings, helpers } = (await restored()).store.getState();
  expect(auth.user).toEqual(user);
  expect(settings.theme).toBe('dark');
  expect(helpers.isPageScrollDisabled).toBe(false);
  expect(stored()._persist.version).toBe(12);
});

test('the token is kept apart, and leaves with the session', async () => {
  const first = await restored();
  first.store.dispatch(setToken('secret'));
  await first.persistor.save();
  expect(localStorage.getItem(ENTRY)).not.toContain('secret');

  const second = await restored();
  expect(second.store.getState().auth.token).toBe('secret');
  second.store.dispatch(logoutActionCreator());
  expect((await restored()).store.getState().auth.token).toBeNull();

  // Somebody may have signed in since, in another window.
  second.store.dispatch(setToken('former'));
  await second.persistor.save();
  localStorage.setItem('korvane.token', 'newer');
  second.store.dispatch(logoutActionCreator());
  expect((await restored()).store.getState().auth.token).toBe('newer');
});

test('with the storage full, a session lasts as long as its window', async () => {
  jest.spyOn(Logger, 'error').mockImplementation();
  const write = Storage.prototype.setItem;
  const restart = async () => (await restored()).store;
  const signInWithoutRoom = async () => {
    const next = await restart();
    const writing = jest.spyOn(Storage.prototype, 'setItem');
    writing.mockImplementation(function (this: Storage, ...entry) {
      if (this === localStorage) throw new DOMException('Full', 'QuotaExceededError');
      write.apply(this, entry);
    });
    next.dispatch(setToken('secret'));
    const { token } = (await restart()).getState().auth;
    writing.mockRestore();
    return token;
  };
  localStorage.setItem('korvane.token', 'older');
  expect(await signInWithoutRoom()).toBe('secret');
  (await restart()).dispatch(logoutActionCreator());
  expect((await restart()).getState().auth.token).toBeNull();

  // Another window finds room later, and signs out.
  expect(await signInWithoutRoom()).toBe('secret');
  localStorage.setItem('korvane.token', 'newer');
  expect((await restart()).getState().auth.token).toBe('newer');
  localStorage.removeItem('korvane.token');
  expect((await restart()).getState().auth.token).toBeNull();
});

test.each([
  ['the session', () => jest.spyOn(secureStorage, 'set'), setToken('secret')],
  ['a setting', () => jest.spyOn(keyValueStorage, 'setItem'), toggleTheme('dark')],
])('a failure to store %s is noted', async (_, spyOnWriting, change) => {
  jest.spyOn(Logger, 'error').mockImplementation();
  const { store: next, persistor } = await restored();
  await persistor.save();
  spyOnWriting().mockRejectedValue(new Error('full'));
  next.dispatch(change);
  await persistor.save();
  await waitFor(() => expect(next.getState().helpers.hasStorageFailed).toBe(true));
});

test('a token from an earlier version moves into the vault', async () => {
  store({ auth: { token: 'old', user: null }, _persist: { version: 11, rehydrated: true } });
  const { store: next, persistor } = await restored();
  expect(next.getState().auth.token).toBe('old');
  next.dispatch(toggleTheme('dark'));
  await persistor.save();
  expect(localStorage.getItem(ENTRY)).not.toContain('"old"');
  expect((await restored()).store.getState().auth.token).toBe('old');
});

test('one damaged slice takes no other with it', async () => {
  jest.spyOn(Logger, 'error').mockImplementation(() => {});
  store({ settings: '{"theme":"da', tracking: { opens: 7 }, _persist: { version: 12 } });
  const { settings, tracking } = (await restored()).store.getState();
  expect(settings.theme).toBe('system');
  expect(tracking).toMatchObject({ opens: 7, lastSearches: [] });
});

test.each<
  [slice: 'auth' | 'settings' | 'tracking' | 'drafts' | 'featureOnboarding', damage: object]
>([
  ['settings', { periods: { positions: 'fortnight' } }],
  ['settings', { periods: {}, sorting: {}, chart: null, haptic: true }],
  ['settings', { sorting: { positions: 'name' }, returnType: 'both', portfolioChartType: 7 }],
  ['settings', { currency: 'DEM', locale: 'tlh', feedLanguages: ['en', null], theme: 'neon' }],
  ['settings', { taxRate: '26', taxesEnabled: 'yes', feedFilter: {} }],
  ['auth', { user: 'Clara', firebaseToken: {} }],
  ['tracking', { opens: null, lastSearches: [null], explanatoryCompleted: 'no' }],
  ['tracking', { pushReminder: [], dynamicSharing: { secondDashboardShare: 1 } }],
  ['drafts', { comments: [], posts: [{ id: 'a' }], transactionForm: { values: {} } }],
  ['featureOnboarding', { portfolio: null }],
])('in %s, what no screen could be drawn with begins anew: %j', async (slice, damage) => {
  const fresh = (await restored()).store.getState();
  store({
    [slice]: damage,
    // What stands beside it stays.
    ...(slice !== 'settings' && { settings: { theme: 'dark' } }),
    dashboard: { selected: 7 },
    _persist: { version: 12 },
  });
  const state = (await restored()).store.getState();
  expect(state[slice]).toEqual(fresh[slice]);
  expect(state.settings.theme).toBe(slice === 'settings' ? 'system' : 'dark');
  expect(state.dashboard).toEqual(fresh.dashboard);
});

test('what can’t be read is not written over', async () => {
  jest.spyOn(Logger, 'error').mockImplementation();
  store({ tracking: { opens: 7 }, _persist: { version: 12 } });
  jest.spyOn(keyValueStorage, 'getItem').mockRejectedValueOnce(new Error('locked'));
  const { store: next, persistor } = await restored();
  next.dispatch(toggleTheme('dark'));
  await persistor.save();
  expect(stored()).toMatchObject({ tracking: { opens: 7 } });
  expect(next.getState().helpers.hasStorageFailed).toBe(true);
});

describe('a device that is slow to read', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const readLate = async (key: string) => {
    const value = localStorage.getItem(key);
    await new Promise((resolve) => setTimeout(resolve, 12_000));
    return value;
  };

  test.each([
    ['in', [setToken('new')], 'new'],
    ['in and out', [setToken('new'), logoutActionCreator()], null],
  ])('brings no older session back after signing %s', async (_, actions, expected) => {
    localStorage.setItem('korvane.token', 'old');
    jest.spyOn(secureStorage, 'get').mockImplementation(readLate);
    const { store: next } = start();
    const token = restoreToken(next);
    await jest.advanceTimersByTimeAsync(10_000);
    await token;
    for (const action of actions) next.dispatch(action);
    await jest.advanceTimersByTimeAsync(2_000);
    expect(next.getState().auth.token).toBe(expected);
  });

  test('loses nothing', async () => {
    store({ tracking: { opens: 7 }, _persist: { version: 12 } });
    localStorage.setItem('korvane.token', 'secret');
    jest.spyOn(keyValueStorage, 'getItem').mockImplementation(readLate);
    jest.spyOn(secureStorage, 'get').mockImplementation(readLate);

    const { store: next, persistor } = start();
    const onRestored = jest.fn();
    const token = restoreToken(next, onRestored);
    await jest.advanceTimersByTimeAsync(10_000);
    await token;
    await persistor.restored;
    next.dispatch(toggleTheme('dark'));
    await jest.advanceTimersByTimeAsync(1_000);
    expect(stored().tracking.opens).toBe(7);
    expect(localStorage.getItem('korvane.token')).toBe('secret');

    await jest.advanceTimersByTimeAsync(2_000);
    expect(next.getState().tracking.opens).toBe(7);
    expect(next.getState().auth.token).toBe('secret');
    expect(onRestored).toHaveBeenCalled();
    expect(stored().tracking.opens).toBe(7);
    expect(stored().settings.theme).toBe('dark');
  });
});

describe('in two windows of a browser', () => {
  const write = (id: string, text = id) =>
    setPost({ id, accountId: 1, post: { ...defaultPost, description: text } });
  const open = async () => {
    // The browser tells every window but the one that speaks, which has nothing to learn from it.
    jest.spyOn(otherWindows, 'tell').mockImplementation(async (key, newValue) => {
      dispatchEvent(new StorageEvent('storage', { key, newValue }));
    });
    const windows = [await restored(), await restored()] as const;
    const settle = async () => {
      for (const { persistor } of [...windows, ...windows]) await persistor.save();
    };
    await settle();
    return { first: windows[0].store, second: windows[1].store, settle };
  };
  const readPosts = ({ drafts }: RootState) =>
    Object.fromEntries(drafts.posts.map(({ id, post }) => [id, post.description]));

  test('what is written in turns is all kept, and what is gone stays gone', async () => {
    const { first, second, settle } = await open();
    first.dispatch(write('a'));
    first.dispatch(keepTransactionForm({ accountId: 1, values: {} }));
    await settle();
    second.dispatch(write('b'));
    second.dispatch(toggleTheme('dark'));
    await settle();
    first.dispatch(clearPost('a'));
    first.dispatch(clearTransactionForm());
    first.dispatch(complete('post_creation'));
    await settle();
    second.dispatch(setComment({ code: 'abc', message: 'mine' }));
    await settle();

    for (const state of [first, second, (await restored()).store].map((one) => one.getState())) {
      expect(readPosts(state)).toEqual({ b: 'b' });
      expect(state.drafts.transactionForm).toBeUndefined();
      expect(state.settings.theme).toBe('dark');
      expect(state.featureOnboarding.post_creation).toEqual({ completed: true });
      expect(selectors.drafts.comments(state)).toEqual({ abc: 'mine' });
    }
  });

  test('what changes right after the start is known to the others', async () => {
    const { first, second, settle } = await open();
    const third = await restored();
    third.store.dispatch(toggleTheme('dark'));
    await third.persistor.save();
    await settle();
    first.dispatch(write('a'));
    await settle();
    for (const { settings } of [second, (await restored()).store].map((one) => one.getState())) {
      expect(settings.theme).toBe('dark');
    }
  });

  test('one that heard nothing while it was put aside erases nothing when it is back', async () => {
    const listen = jest.spyOn(otherWindows, 'listenToReturn');
    const { first, second, settle } = await open();
    const [[comeBack] = []] = listen.mock.calls;
    jest.mocked(otherWindows.tell).mockResolvedValue();
    second.dispatch(write('a'));
    await settle();
    comeBack?.();
    first.dispatch(write('b'));
    await settle();
    expect(readPosts((await restored()).store.getState())).toEqual({ a: 'a', b: 'b' });
  });

  test('what both write at once is joined', async () => {
    const { first, second, settle } = await open();
    first.dispatch(write('old'));
    await settle();
    first.dispatch(write('a'));
    first.dispatch(clearPost('old'));
    first.dispatch(setComment({ code: 'abc', message: 'first' }));
    second.dispatch(write('b'));
    second.dispatch(setComment({ code: 'xyz', message: 'second' }));
    await settle();

    for (const state of [first, second, (await restored()).store].map((one) => one.getState())) {
      expect(readPosts(state)).toEqual({ a: 'a', b: 'b' });
      expect(selectors.drafts.comments(state)).toEqual({ abc: 'first', xyz: 'second' });
    }

    // Nobody loses the text that they see.
    first.dispatch(setComment({ code: 'abc', message: 'here' }));
    second.dispatch(setComment({ code: 'abc', message: 'there' }));
    await settle();
    const texts = [first, second].map((one) => selectors.drafts.comments(one.getState()).abc);
    expect(texts).toEqual(['here', 'there']);
  });
});

test('older records are lifted step by step', () => {
  const lift = (state: StoredState, version: number) => {
    const { _persist, ...slices } = migrate({ ...state, _persist: { version } });
    return slices;
  };

  const old = {
    settings: { returnType: 'relative' },
    tracking: { opens: 3, isAppReviewed: true, pushReminderDisabled: true },
  };
  expect(lift(old, 4)).toMatchObject({
    settings: { returnType: 'relative', portfolioChartType: 'relative' },
    tracking: {
      appReviewStatus: 'reviewed',
      dynamicSharing: {},
      pushReminder: {
        sources: { social_push_opt_in: { opens: 3 }, portfolio_push_opt_in: { opens: 3 } },
      },
    },
  });
  expect(lift(old, 9)).toEqual({ ...old, tracking: { ...old.tracking, dynamicSharing: {} } });
  expect(lift({ drafts: {} }, 4)).toEqual({ drafts: {} });
});

test('signing out ends the session and nothing that belongs to the device', async () => {
  const { store: next } = await restored();
  next.dispatch(setToken('secret'));
  next.dispatch(setMeActionCreator({ id: 1 } as never));
  next.dispatch(setFirebaseToken('push'));
  next.dispatch(toggleTheme('dark'));
  next.dispatch(logoutActionCreator());

  const { auth, dashboard, settings } = next.getState();
  expect(auth).toEqual({ firebaseToken: 'push', token: null, user: null });
  expect(dashboard.selected).toBe('aggregated');
  expect(settings.theme).toBe('dark');
});

test('what a session’s end interrupted waits for the same person, and for nobody else', async () => {
  const { store: next } = await restored();
  const enter = (id: number) => next.dispatch(setMeActionCreator({ id } as never));
  const draft = { accountId: 1, values: { units: 5 } };
  const shown = () => transactionFormDraftSelector(next.getState());
  enter(1);
  next.dispatch(logoutActionCreator());
  next.dispatch(keepTransactionForm(draft));
  expect(shown()).toBeUndefined();
  enter(1);
  expect(shown()).toEqual(draft);
  enter(2);
  expect(shown()).toBeUndefined();
  enter(1);
  expect(shown()).toBeUndefined();
});

test('a comment that was begun belongs to its author, a guest’s to whoever signs in', async () => {
  const { store: next } = await restored();
  const enter = (id: number) => next.dispatch(setMeActionCreator({ id } as never));
  const shown = () => selectors.drafts.comments(next.getState());
  enter(1);
  next.dispatch(setComment({ accountId: 1, code: 'abc', parent: 42, message: 'first' }));
  next.dispatch(setComment({ accountId: 1, code: 'abc', message: 'sent' }));
  next.dispatch(clearComment({ accountId: 1, code: 'abc' }));
  next.dispatch(logoutActionCreator());
  expect(shown()).toEqual({});
  next.dispatch(setComment({ code: 'abc', message: 'guest' }));
  enter(1);
  expect(shown()).toEqual({ abc: 'guest', abc_42: 'first' });
  enter(2);
  expect(shown()).toEqual({});
});

test('without a currency of their own people see that of where they are', async () => {
  const { store: next } = await restored();
  expect(selectors.settings.currency(next.getState())).toBe('EUR');
  next.dispatch(setSettings({ currency: undefined }));
  expect(selectors.settings.currency(next.getState())).toBe('USD');
  next.dispatch(setFeedFilter('recent'));
  expect(selectors.settings.feedFilter(next.getState())).toBe('recent');
});

test('taxes count while they are switched on', async () => {
  const { store: next } = await restored();
  const taxRates = [true, false].map((taxesEnabled) => {
    next.dispatch(setSettings({ taxesEnabled, taxRate: 26 }));
    return selectors.settings.currentTaxRate(next.getState());
  });
  expect(taxRates).toEqual([26, 0]);
});

test('the last searches hold ten, newest first, each instrument and person once', async () => {
  const { store: next } = await restored();
  const symbols = () => next.getState().tracking.lastSearches.map(({ symbol, id }) => symbol ?? id);
  for (let count = 0; count < 11; count += 1) {
    next.dispatch(addLastSearched({ __typename: 'Instrument', symbol: `S${count}` }));
  }
  expect(symbols()).toEqual(['S10', 'S9', 'S8', 'S7', 'S6', 'S5', 'S4', 'S3', 'S2', 'S1']);
  next.dispatch(addLastSearched({ __typename: 'InstrumentSearch', symbol: 'S5' }));
  next.dispatch(addLastSearched({ __typename: 'Profile', id: 7 }));
  expect(symbols()).toEqual([7, 'S5', 'S10', 'S9', 'S8', 'S7', 'S6', 'S4', 'S3', 'S2']);
  expect(selectors.tracking.selectLastSearchedInstruments(next.getState())).toHaveLength(9);
  next.dispatch(removeLastSearched({ category: 'profiles', id: 7 }));
  expect(symbols()[0]).toBe('S5');
});

test('last searches are seen by whoever made them', async () => {
  const { store: next } = await restored();
  const enter = (id: number) => next.dispatch(setMeActionCreator({ id } as never));
  const search = (symbol: string) =>
    next.dispatch(addLastSearched({ __typename: 'Instrument', symbol }));
  const shown = () =>
    selectors.tracking.selectLastSearches(next.getState()).map(({ symbol }) => symbol);
  enter(1);
  search('AAPL');
  search('NVDA');
  next.dispatch(logoutActionCreator());
  expect(shown()).toEqual([]);
  search('AAPL');
  enter(2);
  expect(shown()).toEqual(['AAPL']);
  next.dispatch(removeLastSearched({ category: 'instruments', symbol: 'AAPL' }));
  expect(shown()).toEqual([]);
  enter(1);
  expect(shown()).toEqual(['NVDA', 'AAPL']);
});
