/**
 * Whether the server has another release than this page, and so none of the scripts that this one has
 * yet to fetch. Not while the server is out of reach.
 */
export const isOutdated = async (): Promise<boolean> => {
  try {
    const answer = await fetch('/', { cache: 'no-store' });
    const page = await answer.text();
    const scripts = [...document.querySelectorAll('script[defer][src]')];
    return answer.ok && scripts.some((script) => !page.includes(script.getAttribute('src') ?? ''));
  } catch {
    return false;
  }
};
