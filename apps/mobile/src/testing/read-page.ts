const SPOKEN = /^(aria-(description|label|valuetext)|alt|placeholder|title|value)$/;

/** Returns what users see and hear: all texts, names, descriptions and values of the page. */
export const readPage = (page: Element = document.body) =>
  [page, ...page.querySelectorAll('*')]
    .flatMap(({ attributes, childNodes }) => [
      ...[...attributes].filter(({ name }) => SPOKEN.test(name)).map(({ value }) => value),
      ...[...childNodes].map((node) => (node instanceof Text ? node.data : '')),
    ])
    .filter(Boolean)
    .join(' ');

/** Returns the amounts of money and the numbers of units, but not what one share pays. */
export const readAmounts = (page?: Element) =>
  readPage(page)
    .replace(/[€$][\d.]+ x(?! \d)/g, '')
    .match(/[€$] ?[\d.,]*|\bx ?\d[\d.]*/g) ?? [];

export const isLoading = () => document.querySelector('[aria-busy=true]') !== null;
