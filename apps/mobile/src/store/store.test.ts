import { Auth, logoutActionCreator, setMeActionCreator } from '@korvane/auth';
import { keyValueStorage, otherWindows, secureStorage } from '@korvane/platform';
import { AGGREGATED, setPortfolio } from '@korvane/portfolio';
import type { QueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { waitFor } from '@testing-library/react';
import { createStore, type RootState } from './';
import { setFirebaseToken, setToken } from './auth-slice';
import {
  clearComment,
  clearEdit,
  clearPost,
  clearTransactionForm,
  keepEdit,
  keepTransactionForm,
  setComment,
  setPost,
  transactionFormDraftSelector,
  unsentPostSelector,
} from './drafts-slice';
import { complete } from './feature-onboarding-slice';
import { migrate, type StoredState } from './migrations';
import type { Persistor } from './persistence';
import { defaultPost } from './post-form';
import selectors from './selectors';
import { setFeedFilter, setSettings, toggleTheme } from './settings-slice';
import { restoreToken } from './token-vault';
import { addLastSearched, incrementAppOpens, removeLastSearched } from './tracking-slice';

const ENTRY = 'persist:root';

const runs: Persistor[] = [];

const start = () => {
  const run = createStore({}, new Auth(), {} as QueryClient);
  runs.push(run.persistor);
  return run;
};

/** Starts the store, and waits until the screens would be shown. */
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
  // A closed application writes nothing any more.
  await Promise.all(runs.map((persistor) => persistor.save()));
  for (const persistor of runs.splice(0)) persistor.stop();
});

test('at the sign-out, only shared portfolios stay in memory', async () => {
  const { store: state } = await restored();
  for (const uuid of ['own uuid', AGGREGATED, 'abcdefghij']) state.dispatch(setPortfolio({ uuid }));
  state.dispatch(logoutActionCreator());
  expect(Object.keys(state.getState().dashboard.dashboards)).toEqual(['abcdefghij']);
});

test('restores the user and the settings after a restart, but no state of open screens', async () => {
  const first = await restored();
  const user = { id: 7, email: 'clara@example.com' };
  first.store.dispatch(setToken('secret'));
  first.store.dispatch(setMeActionCreator(user as never));
  first.store.dispatch(toggleTheme('dark'));
  first.store.dispatch({ type: 'helpers/toggleTouchActive', payload: true });
  await first.persistor.save();

  const { auth, settings, helpers } = (await restored()).store.getState();
  expect(auth.user).toEqual(user);
  expect(settings.theme).toBe('dark');
  expect(helpers.isPageScrollDisabled).toBe(false);
  expect(stored()._persist.version).toBe(12);

  // A sign-out may have deleted only the token before the application was closed.
  localStorage.removeItem('korvane.token');
  expect((await restored()).store.getState().auth.user).toBeNull();
});

test('the token is stored separately, and removed at the sign-out', async () => {
  const first = await restored();
  first.store.dispatch(setToken('secret'));
  await first.persistor.save();
  expect(localStorage.getItem(ENTRY)).not.toContain('secret');

  const second = await restored();
  expect(second.store.getState().auth.token).toBe('secret');
  second.store.dispatch(logoutActionCreator());
  expect((await restored()).store.getState().auth.token).toBeNull();

  // Not if another window has signed in since.
  second.store.dispatch(setToken('former'));
  await second.persistor.save();
  localStorage.setItem('korvane.token', 'newer');
  second.store.dispatch(logoutActionCreator());
  expect((await restored()).store.getState().auth.token).toBe('newer');
});

test('with a full storage, a session lasts until its window is closed', async () => {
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

  // Another window can store its token later, and signs out.
  expect(await signInWithoutRoom()).toBe('secret');
  localStorage.setItem('korvane.token', 'newer');
  expect((await restart()).getState().auth.token).toBe('newer');
  localStorage.removeItem('korvane.token');
  expect((await restart()).getState().auth.token).toBeNull();
});

test.each([
  ['the session', () => jest.spyOn(secureStorage, 'set'), setToken('secret')],
  ['a setting', () => jest.spyOn(keyValueStorage, 'setItem'), toggleTheme('dark')],
])('a failure to store %s sets `hasStorageFailed`', async (_, spyOnWriting, change) => {
  jest.spyOn(Logger, 'error').mockImplementation();
  const { store: next, persistor } = await restored();
  await persistor.save();
  spyOnWriting().mockRejectedValue(new Error('full'));
  next.dispatch(change);
  await persistor.save();
  await waitFor(() => expect(next.getState().helpers.hasStorageFailed).toBe(true));
});

test('what could not be written is written later, and reported once', async () => {
  const report = jest.spyOn(Logger, 'error').mockImplementation();
  const { store: next, persistor } = await restored();
  await persistor.save();
  jest.useFakeTimers();
  const full = new Error('full');
  jest.spyOn(keyValueStorage, 'setItem').mockRejectedValueOnce(full).mockRejectedValueOnce(full);
  next.dispatch(toggleTheme('dark'));
  await jest.advanceTimersByTimeAsync(30_000);
  jest.useRealTimers();
  expect(stored().settings.theme).toBe('dark');
  expect(report.mock.calls).toEqual([[full]]);
});

test('a token that an earlier version has stored moves to the secure storage', async () => {
  store({ auth: { token: 'old', user: null }, _persist: { version: 11, rehydrated: true } });
  const { store: next, persistor } = await restored();
  expect(next.getState().auth.token).toBe('old');
  next.dispatch(toggleTheme('dark'));
  await persistor.save();
  expect(localStorage.getItem(ENTRY)).not.toContain('"old"');
  expect((await restored()).store.getState().auth.token).toBe('old');
});

test('a damaged slice gets its initial state, and the others are restored', async () => {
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
])('invalid fields of %s get their initial values: %j', async (slice, damage) => {
  const fresh = (await restored()).store.getState();
  store({
    [slice]: damage,
    // Valid slices are restored.
    ...(slice !== 'settings' && { settings: { theme: 'dark' } }),
    dashboard: { selected: 7 },
    _persist: { version: 12 },
  });
  const state = (await restored()).store.getState();
  expect(state[slice]).toEqual(fresh[slice]);
  expect(state.settings.theme).toBe(slice === 'settings' ? 'system' : 'dark');
  expect(state.dashboard).toEqual(fresh.dashboard);
});

test.each<[owner: string, user: object | null]>([
  ['the signed-in account', { id: 1, email: 'clara@example.com' }],
  ['the next account that signs in', null],
])('drafts of an earlier release go to %s', async (_, user) => {
  const post = { ...defaultPost, description_delta: { ops: [{ insert: 'Mine\n' }] } };
  const comments = { abc: { message: 'first' }, abc_42: { message: 'second' } };
  store({ auth: { user }, drafts: { post, comments }, _persist: { version: 12 } });
  const first = await restored();
  await first.persistor.save();
  // The drafts aren't taken over twice.
  const { store: next } = await restored();
  next.dispatch(setMeActionCreator({ id: 1 } as never));
  expect(next.getState().drafts.posts).toHaveLength(1);
  expect(unsentPostSelector(next.getState())?.post).toEqual(post);
  expect(selectors.drafts.comments(next.getState())).toEqual(comments);
  next.dispatch(setMeActionCreator({ id: 2 } as never));
  expect(unsentPostSelector(next.getState())).toBeUndefined();
  expect(selectors.drafts.comments(next.getState())).toEqual({});
});

test('a damaged draft keeps what can be used, and the others stay', async () => {
  const kept = { access_type: 'PRIVATE', description: 'Mine' };
  const damaged = { ...kept, attachments: [{}], securities: null, preview_urls: 'a' };
  const posts = [{ id: 'a', post: damaged }, { id: 'b' }, null, { id: 'c', post: defaultPost }];
  store({ drafts: { posts }, _persist: { version: 12 } });
  expect((await restored()).store.getState().drafts.posts).toEqual([
    {
      id: 'a',
      post: {
        ...defaultPost,
        ...kept,
        description_delta: { ops: [{ insert: 'Mine\n' }] },
      },
    },
    { id: 'c', post: defaultPost },
  ]);
});

test('an entry that can’t be read is not overwritten', async () => {
  jest.spyOn(Logger, 'error').mockImplementation();
  store({ tracking: { opens: 7 }, _persist: { version: 12 } });
  jest.spyOn(keyValueStorage, 'getItem').mockRejectedValueOnce(new Error('locked'));
  const { store: next, persistor } = await restored();
  next.dispatch(toggleTheme('dark'));
  await persistor.save();
  expect(stored()).toMatchObject({ tracking: { opens: 7 } });
  expect(next.getState().helpers.hasStorageFailed).toBe(true);
});

describe('a device that reads slowly', () => {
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
  ])('restores no older session after the user has signed %s', async (_, actions, expected) => {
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

  test('loses neither the stored state nor changes of the user meanwhile', async () => {
    const post = { ...defaultPost, description: '' };
    store({
      auth: { user: { id: 1, email: 'clara@example.com' } },
      drafts: { posts: [{ id: 'old', accountId: 1, post }] },
      tracking: { opens: 7 },
      _persist: { version: 12 },
    });
    localStorage.setItem('korvane.token', 'secret');
    jest.spyOn(keyValueStorage, 'getItem').mockImplementation(readLate);
    jest.spyOn(secureStorage, 'get').mockImplementation(readLate);

    const { store: next, persistor } = start();
    const onRestored = jest.fn();
    const token = restoreToken(next, onRestored);
    await jest.advanceTimersByTimeAsync(10_000);
    await token;
    await persistor.restored;
    next.dispatch(incrementAppOpens());
    next.dispatch(toggleTheme('dark'));
    next.dispatch(setMeActionCreator({ id: 2 } as never));
    next.dispatch(setPost({ id: 'new', accountId: 2, post }));
    await jest.advanceTimersByTimeAsync(1_000);
    expect(stored().tracking.opens).toBe(7);
    expect(localStorage.getItem('korvane.token')).toBe('secret');

    await jest.advanceTimersByTimeAsync(2_000);
    expect(next.getState().tracking.opens).toBe(8);
    expect(next.getState().auth.token).toBe('secret');
    expect(onRestored).toHaveBeenCalled();
    expect(stored().tracking.opens).toBe(8);
    expect(stored().settings.theme).toBe('dark');
    expect(stored().auth.user).toEqual({ id: 2 });
    expect(stored().drafts.posts.map(({ id }: { id: string }) => id)).toEqual(['old', 'new']);
  });
});

describe('in two windows of a browser', () => {
  const write = (id: string, text = id) =>
    setPost({ id, accountId: 1, post: { ...defaultPost, description: text } });
  const open = async () => {
    // In a browser, only the other windows get the event. Here the sender gets it, too, without
    // effect.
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

  test('alternating changes are all kept, and removed drafts stay removed', async () => {
    const { first, second, settle } = await open();
    first.dispatch(write('a'));
    first.dispatch(keepTransactionForm({ accountId: 1, values: {} }));
    first.dispatch(keepEdit({ accountId: 1, key: 'profile', changes: {} }));
    await settle();
    second.dispatch(write('b'));
    second.dispatch(toggleTheme('dark'));
    await settle();
    first.dispatch(clearPost('a'));
    first.dispatch(clearTransactionForm());
    first.dispatch(clearEdit({ accountId: 1, key: 'profile' }));
    first.dispatch(complete('post_creation'));
    await settle();
    second.dispatch(setComment({ code: 'abc', message: 'mine' }));
    await settle();

    for (const state of [first, second, (await restored()).store].map((one) => one.getState())) {
      expect(readPosts(state)).toEqual({ b: 'b' });
      expect(state.drafts.transactionForm).toBeUndefined();
      expect(state.drafts.edits[1]?.profile).toBeUndefined();
      expect(state.settings.theme).toBe('dark');
      expect(state.featureOnboarding.post_creation).toEqual({ completed: true });
      expect(selectors.drafts.comments(state)).toEqual({ abc: 'mine' });
    }
  });

  test('the other windows get a change right after the start of a new window', async () => {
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

  test('a window that the browser had frozen takes over missed changes before it writes', async () => {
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

  test('simultaneous changes are merged', async () => {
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

    // Each window keeps its own text if both have changed the same comment.
    first.dispatch(setComment({ code: 'abc', message: 'here' }));
    second.dispatch(setComment({ code: 'abc', message: 'there' }));
    await settle();
    const texts = [first, second].map((one) => selectors.drafts.comments(one.getState()).abc);
    expect(texts).toEqual(['here', 'there']);
  });
});

test('migrates the state of older versions step by step', () => {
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

test('a sign-out removes the session, but no settings of the device', async () => {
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

test('a transaction form from an ended session is restored for the same account only', async () => {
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

test('only the author sees a draft of a comment, and the next account gets a guest’s', async () => {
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

test('without a chosen currency, the currency of the location is used', async () => {
  const { store: next } = await restored();
  expect(selectors.settings.currency(next.getState())).toBe('EUR');
  next.dispatch(setSettings({ currency: undefined }));
  expect(selectors.settings.currency(next.getState())).toBe('USD');
  next.dispatch(setFeedFilter('recent'));
  expect(selectors.settings.feedFilter(next.getState())).toBe('recent');
});

test('the tax rate is 0 while taxes are switched off', async () => {
  const { store: next } = await restored();
  const taxRates = [true, false].map((taxesEnabled) => {
    next.dispatch(setSettings({ taxesEnabled, taxRate: 26 }));
    return selectors.settings.currentTaxRate(next.getState());
  });
  expect(taxRates).toEqual([26, 0]);
});

test('keeps the last ten searches, newest first, without duplicates of instruments and people', async () => {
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

test('only the account that has searched sees its last searches', async () => {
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
