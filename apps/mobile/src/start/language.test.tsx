import { Auth } from '@korvane/auth';
import type { QueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { dateLocales } from '@korvane/translations/src/locale';
import { lazyResources } from '@korvane/translations/src/resources';
import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createStore } from '../store';
import { setSettings } from '../store/settings-slice';
import { IntlWrapper } from './IntlWrapper';
import { StateGate } from './StateGate';

const Question = () => useTranslation().t('shared:are_you_sure');

const start = () => {
  const run = createStore({}, new Auth(), {} as QueryClient);
  const { unmount } = render(
    <Provider store={run.store}>
      <StateGate persistor={run.persistor} onRestored={async () => {}}>
        <IntlWrapper>
          <Question />
        </IntlWrapper>
      </StateGate>
    </Provider>,
  );
  return { ...run, unmount };
};

test('a chosen language is used at once, and again after a restart', async () => {
  dateLocales.de = async () => {};
  lazyResources.de = async () => ({ shared: { are_you_sure: 'Bist du sicher?' } });
  const { store, persistor, unmount } = start();
  await screen.findByText('Are you sure?');
  act(() => void store.dispatch(setSettings({ locale: 'de' })));
  await screen.findByText('Bist du sicher?');
  await persistor.save();
  unmount();

  start();
  await screen.findByText('Bist du sicher?');
});
