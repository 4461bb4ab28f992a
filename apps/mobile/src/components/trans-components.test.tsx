import { initI18n, resources, Trans, toUncheckedKey, translate } from '@korvane/translations';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Bold } from '../controls/Bold';
import { getTransComponents, isTranslated } from './trans-components';

beforeEach(() => {
  initI18n({ lng: 'en', resources });
});

test('markup in a translation becomes line breaks, bold text and links', async () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  const href = 'https://example.com/fees';
  const fees = 'Costs <strong>{{price}}</strong>.<br/><a>Read more</a>';
  initI18n({ lng: 'en', resources: { en: { shared: { fees } } } });
  const { container } = render(
    <Trans
      components={getTransComponents({ href, size: 'small' })}
      i18nKey={toUncheckedKey('shared:fees')}
      t={translate}
      values={{ price: '<a>€3</a>' }}
    />,
  );
  expect(container.textContent).toBe('Costs <a>€3</a>.\nRead more');
  fireEvent.click(screen.getByText('Read more'));
  await waitFor(() => expect(open.mock.calls[0]?.[0]).toBe(href));
});

test('a sentence keeps all its words, bold or not', () => {
  const { container } = render(
    <Bold i18nKey="shared:no_results_search" values={{ search: 'Siemens' }} />,
  );
  expect(container.textContent).toBe('No results found for Siemens');
});

test.each([
  [{ isTranslated: false }, 'Guten Tag', false],
  [{ isTranslated: true }, '', true],
  [undefined, 'Guten Tag', true],
  [{ isTranslated: null }, '', false],
])(
  'with the state %j and the translation %p, a post counts as translated: %s',
  (collapseState, translated_content, shown) => {
    expect(isTranslated({ collapseState, translated: { translated_content } })).toBe(shown);
  },
);
