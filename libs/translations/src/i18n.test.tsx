import { act, render, renderHook } from '@testing-library/react';
import {
  initI18n,
  Trans,
  toUncheckedKey,
  translate,
  useInterfaceLanguage,
  useTranslation,
} from '.';
import { dateLocales } from './locale';
import { lazyResources, type Table } from './resources';

const en: Table = {
  shared: {
    save: 'Save {{percent}} ',
    confirm: 'Confirm',
    and: 'and',
    and_other: 'and {{count}} others',
    'sure, really?': 'Yes',
  },
  tools: {
    days: '{{ count }} day',
    days_plural: '{{ count }} days',
    button: '$t(shared:confirm)',
    set: '{x} of {{y}}',
    liked: '<bold>{{name}}</bold> <bold>likes</bold> {{post}} ',
  },
};
const fr: Table = { tools: { days: '{{count}} jour', days_plural: '{{count}} jours' } };

const start = (lng: string) => initI18n({ lng, resources: { en, fr } });

test.each([
  ['en', 'tools:days', { count: 1 }, '1 day'],
  ['en', 'tools:days', { count: 0 }, '0 days'],
  ['en', 'tools:days', { count: null }, ' days'],
  ['fr', 'tools:days', { count: 0 }, '0 jour'],
  ['fr', 'tools:days', { count: 2 }, '2 jours'],
  ['es', 'tools:days', { count: 2 }, '2 days'],
  ['en', 'and', { count: 2 }, 'and'],
  ['en', 'sure, really?', {}, 'Yes'],
  ['en', 'save', {}, 'Save  '],
  ['en', 'tools:set', { y: '<b>$t(and)</b>' }, '{x} of <b>$t(and)</b>'],
  ['fr', 'tools:button', {}, 'Confirm'],
  ['en', 'tools:nothing', {}, 'tools:nothing'],
  ['en', 'tools:nothing', { defaultValue: '' }, ''],
  ['cimode', 'save', {}, 'shared:save'],
])('in %s, %s with %p gives %p', (lng, key, values, expected) => {
  expect(start(lng).t(key, values)).toBe(expected);
});

test('values stay plain text inside a text with markup', () => {
  start('en');
  const words = '<bold>I</bold> & {{post}} {{you}} $t(shared:and) &amp;';
  const { container } = render(
    <Trans
      i18nKey={toUncheckedKey('tools:liked')}
      t={translate}
      values={{ name: words, post: '<3' }}
      components={{ bold: <b /> }}
    />,
  );
  expect(container.textContent).toBe(`${words} likes <3 `);
  expect(container.querySelectorAll('b')).toHaveLength(2);
});

/**
 * Renders a text in the chosen language. The test decides when the texts of a language have loaded.
 */
const follow = (first: string) => {
  const arrivals: Record<string, (table: Table) => void> = {};
  for (const language of ['de', 'it'] as const) {
    dateLocales[language] = async () => {};
    lazyResources[language] = () =>
      new Promise((resolve) => {
        arrivals[language] = resolve;
      });
  }
  const runtime = start(first);
  const { result, rerender } = renderHook(
    ({ locale }) => [useInterfaceLanguage(runtime, locale), useTranslation().t('shared:confirm')],
    { initialProps: { locale: first } },
  );
  return {
    seen: () => result.current,
    choose: (locale: string) => act(async () => rerender({ locale })),
    arrive: (language: string, confirm: string) =>
      act(async () => arrivals[language]?.({ shared: { confirm } })),
  };
};

test('shows a language when its texts have loaded, unless another one was chosen since', async () => {
  const { seen, choose, arrive } = follow('de');
  expect(seen()[0]).toBe(false);
  await arrive('de', 'Bestätigen');
  expect(seen()).toEqual([true, 'Bestätigen']);

  await choose('it');
  await choose('en');
  await arrive('it', 'Conferma');
  expect(seen()).toEqual([true, 'Confirm']);
});

test('shows English while the texts of another language take too long to load', async () => {
  jest.useFakeTimers();
  const { seen, arrive } = follow('de');
  act(() => jest.runOnlyPendingTimers());
  expect(seen()).toEqual([true, 'Confirm']);
  await arrive('de', 'Bestätigen');
  expect(seen()).toEqual([true, 'Bestätigen']);
  jest.useRealTimers();
});
