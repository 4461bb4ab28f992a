import { onLeaving, tellLeaving } from '@korvane/platform';
import { gql } from '@korvane/query';
import { refusal } from '@korvane/testing';
import { Analytics, Toast } from '@korvane/utils';
import { act, renderHook, waitFor } from '@testing-library/react';
import { useCurrency, useLocation } from './choices';
import { GET_USER_TAX_SETTINGS } from './documents/taxes';
import { useLanguage } from './language';
import { useUpdateNotificationSettings } from './notification-settings';
import { usePortfolioChartReturnType, useReturnType } from './return-settings';
import { useTaxSettings } from './tax-settings';
import { type SettingsRequest, setUpSettingsApi } from './testing/api';

const ME = gql`
  query {
    me {
      id
      country {
        code
        name
      }
      currency
      language
      settings
    }
  }
`;
const me = {
  __typename: 'User',
  id: 7,
  country: { __typename: 'Country', code: 'FR', name: 'France' },
  currency: 'USD',
  language: 'it',
  settings: { return_active: 'relative', of_a_later_version: { kept: true } },
};

const countries = { CH: 'Switzerland', FR: 'France' };

const accept = ({ variables: { payload } }: SettingsRequest) => {
  const { country: code, ...changes } = payload;
  const country = { __typename: 'Country', code, name: countries[code as 'CH' | 'FR'] };
  const updateUser = { __typename: 'User', id: 7, ...changes, ...(code ? { country } : {}) };
  return { data: { updateUser } };
};
const refuse = () => refusal({});

/** All settings with the same interface. */
const useChoices = (callbacks: object) => {
  const currency = useCurrency(callbacks);
  const language = useLanguage(callbacks);
  const location = useLocation({ ...callbacks, notifications: true });
  return {
    currency: { value: currency.selectedCurrency as string, update: currency.update },
    language: { value: language.selectedLanguage as string, update: language.update },
    country: { value: location.selectedLocation, update: location.update },
  };
};

const setUp = (answer: Parameters<typeof setUpSettingsApi>[0]) => {
  const api = setUpSettingsApi(answer);
  api.queryClient.getCache().writeQuery({ query: ME, data: { me } });
  const onUpdateCompleted = jest.fn();
  const onUpdateError = jest.fn();
  const { result } = renderHook(() => useChoices({ onUpdateCompleted, onUpdateError }), api);
  return { ...api, onUpdateCompleted, onUpdateError, result };
};

const toasts = { success: jest.spyOn(Toast, 'success'), error: jest.spyOn(Toast, 'error') };
const log = jest.spyOn(Analytics, 'log');

const CHOICES = [
  ['currency', 'USD', 'CHF', 'XYZ'],
  ['language', 'it', 'de', 'es'],
  ['country', 'FR', 'CH', 'ch'],
] as const;

test.each(CHOICES)(
  'a new %s is shown at once, and the later of two changes stays',
  async (...row) => {
    const [name, before, first] = row;
    const answers: (() => void)[] = [];
    const { requests, result, ...api } = setUp(async (request) => {
      await new Promise<void>((resolve) => answers.push(resolve));
      return accept(request);
    });
    expect(result.current[name].value).toBe(before);
    const shown: string[] = [];
    for (const choice of [first, before]) {
      act(() => void result.current[name].update(choice));
      await waitFor(() => expect(result.current[name].value).toBe(choice));
    }
    for (const count of [1, 2]) {
      await waitFor(() => expect(requests).toHaveLength(count));
      await act(async () => answers[count - 1]?.());
      await waitFor(() => expect(api.onUpdateCompleted).toHaveBeenCalledTimes(count));
      shown.push(result.current[name].value);
    }
    expect(shown).toEqual([before, before]);
    expect(requests.map(({ variables }) => variables.payload)).toEqual([
      { [name]: first },
      { [name]: before },
    ]);
    expect(log).toHaveBeenCalledTimes(name === 'currency' ? 2 : 0);
  },
);

test.each(CHOICES)(
  'a refused %s is reverted without another request',
  async (name, before, after) => {
    const { requests, result, ...api } = setUp(refuse);
    await act(() => result.current[name].update(after));
    await waitFor(() => expect(result.current[name].value).toBe(before));
    expect(requests).toHaveLength(1);
    expect(api.onUpdateCompleted).not.toHaveBeenCalled();
    expect(api.onUpdateError.mock.calls).toMatchObject([[{ message: 'refused' }]]);
    expect(toasts.error).toHaveBeenCalledTimes(name === 'country' ? 1 : 0);
    expect(log).not.toHaveBeenCalled();
  },
);

test.each(CHOICES)('an unsupported %s is never sent', async (name, _, __, unknown) => {
  const { requests, result } = setUp(accept);
  await act(() => result.current[name].update(unknown));
  expect(requests).toEqual([]);
  expect(toasts.success).not.toHaveBeenCalled();
});

const useReturnTypes = () => ({
  returns: useReturnType(),
  chart: usePortfolioChartReturnType(),
});

test.each([
  ['cached', true, false],
  ['not cached', false, false],
  ['cached, but the first answer is lost', true, true],
])(
  'two quick changes both survive, together with unknown settings (%s)',
  async (_, isCached, isAnswerLost) => {
    let stored: unknown = me.settings;
    const { queryClient, requests, wrapper } = setUpSettingsApi(
      async ({ variables: { payload } }) => {
        // The first request takes longer, so a second one sent too early would arrive first.
        await new Promise((resolve) => setTimeout(resolve, requests.length > 1 ? 0 : 20));
        if (!payload) return { data: { me: { ...me, settings: stored } } };
        stored = payload.settings;
        if (isAnswerLost && requests.length === 1) throw new Error('cut');
        return { data: { updateUser: { __typename: 'User', id: 7, settings: stored } } };
      },
    );
    if (isCached) queryClient.getCache().writeQuery({ query: ME, data: { me } });
    const { result } = renderHook(useReturnTypes, { wrapper });
    await act(async () => {
      const { chart, returns } = result.current;
      await Promise.all([returns.update('absolute'), chart.update('relative')]);
      await returns.update('percent' as never);
    });
    expect(stored).toEqual({
      of_a_later_version: { kept: true },
      return_active: 'absolute',
      portfolio_chart_type: 'relative',
    });
  },
);

const hidePage = async () => {
  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  await act(async () => document.dispatchEvent(new Event('visibilitychange')));
  visibility.mockRestore();
};

test('an unanswered change delays only changes of the same record, until the page is left', async () => {
  const { queryClient, requests, wrapper } = setUpSettingsApi(() => new Promise(() => {}));
  const user = { ...me, tax_rate: 0.1, taxes_enabled: false };
  queryClient.getCache().writeQuery({ query: ME, data: { me } });
  queryClient.getCache().writeQuery({ query: GET_USER_TAX_SETTINGS, data: { me: user } });
  const { result } = renderHook(
    () => ({
      ...useReturnTypes(),
      notifications: useUpdateNotificationSettings(),
      tax: useTaxSettings(),
    }),
    { wrapper },
  );
  const readPayloads = () => requests.map(({ variables }) => variables.payload);
  await act(async () => result.current.tax.updateTaxRate(0.3));
  await act(async () => result.current.tax.updateTaxesEnabled(true));
  await act(async () => {
    result.current.returns.update('absolute');
    result.current.chart.update('relative');
    result.current.notifications.update({ comments: true });
  });
  const sent = [{ tax_rate: 0.3 }, { comments: true }];
  expect(readPayloads()).toEqual(sent);

  await hidePage();
  const settings = { ...me.settings, return_active: 'absolute' };
  expect(readPayloads()).toEqual([
    ...sent,
    { taxes_enabled: true },
    { settings },
    { settings: { ...settings, portfolio_chart_type: 'relative' } },
  ]);
});

test('when two changes are sent together, the later one stays even if it is answered first', async () => {
  const { queryClient, requests, wrapper } = setUpSettingsApi(
    async ({ variables: { payload } }) => {
      if (!payload) return { data: { me: { ...me, settings: stored, currency: 'EUR' } } };
      stored = payload.settings ?? stored;
      const answer = accept({ variables: { payload } });
      await new Promise<void>((resolve) => answers.unshift(resolve));
      return answer;
    },
  );
  let stored: unknown = me.settings;
  const answers: (() => void)[] = [];
  queryClient.getCache().writeQuery({ query: ME, data: { me } });
  const { result } = renderHook(() => ({ ...useReturnTypes(), currency: useCurrency() }), {
    wrapper,
  });
  act(() => {
    result.current.returns.update('absolute');
    result.current.returns.update('relative');
    result.current.currency.update('CHF');
    result.current.currency.update('EUR');
  });
  await hidePage();
  await waitFor(() => expect(requests).toHaveLength(4));
  for (const answer of answers) await act(async () => answer());
  await waitFor(() => expect(result.current.returns.selectedReturnType).toBe('relative'));
  expect(result.current.currency.selectedCurrency).toBe('EUR');
});

test('a change that is refused after signing out neither notifies the next user nor delays their changes', async () => {
  const answers: (() => void)[] = [];
  const { queryClient, requests, result, ...api } = setUp(async () => {
    await new Promise<void>((resolve) => answers.push(resolve));
    return refuse();
  });
  act(() => {
    result.current.currency.update('CHF');
    result.current.currency.update('EUR');
  });
  await waitFor(() => expect(requests).toHaveLength(1));
  await act(() => queryClient.clearCache());
  act(() => void queryClient.getCache().writeQuery({ query: ME, data: { me: { ...me, id: 8 } } }));
  act(() => void result.current.language.update('de'));
  await waitFor(() => expect(requests).toHaveLength(2));
  expect(requests[1]?.variables.payload).toEqual({ language: 'de' });
  await act(async () => answers[0]?.());
  expect(api.onUpdateError).not.toHaveBeenCalled();
  await act(async () => answers[1]?.());
  expect(api.onUpdateError).toHaveBeenCalledTimes(1);
  expect(requests).toHaveLength(2);
});

test('a change made while the user signs out is sent, also after an unanswered one', async () => {
  const { requests, result } = setUp(() => new Promise(() => {}));
  act(() => void result.current.currency.update('CHF'));
  const unsubscribe = onLeaving(() => result.current.currency.update('EUR'));
  await act(async () => tellLeaving());
  unsubscribe();
  const currencies = requests.map(({ variables }) => variables.payload.currency);
  expect(currencies).toEqual(['CHF', 'EUR']);
});

test('a callback that throws doesn’t block later changes', async () => {
  const { requests, wrapper } = setUpSettingsApi(refuse);
  const onUpdateError = () => {
    throw new Error('odd');
  };
  const { result } = renderHook(() => useReturnType({ onUpdateError }), { wrapper });
  await expect(result.current.update('absolute')).rejects.toThrow('odd');
  const before = requests.length;
  await expect(result.current.update('relative')).rejects.toThrow('odd');
  expect(requests.length).toBeGreaterThan(before);
});

test('a guest’s settings stay until the cache is cleared', async () => {
  const { requests, wrapper } = setUpSettingsApi(accept, '');
  const { result } = renderHook(useReturnTypes, { wrapper });
  await act(() => result.current.returns.update('relative'));
  await act(() => result.current.chart.update('relative'));
  await waitFor(() => expect(result.current.returns.selectedReturnType).toBe('relative'));
  await waitFor(() => expect(result.current.chart.portfolioChartType).toBe('relative'));
  expect(requests).toEqual([]);
});
