/**
 * Whether the server has another release than this page. It then no longer has the scripts that
 * this page may still need. False if the server doesn't answer.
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
