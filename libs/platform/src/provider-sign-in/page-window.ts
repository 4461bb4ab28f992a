import type { OpenPage } from './open-page-and-return';

const CHECK_INTERVAL_MS = 200;

/** The page to which providers return after the sign-in. */
export const getReturnAddress = (_webApplication: string) => `${location.origin}/signed-in.html`;

/**
 * Opens a page in a new window until it reaches the return address. Returns the full address, or
 * undefined if the user has closed the window. In a wide window, the application runs in a frame. That
 * frame is gone after a reload, and the page only stays connected to the window around it.
 */
export const openPage: OpenPage = (address, returnAddress) => {
  const page = parent.open(address, '_blank', 'popup,width=480,height=640');
  if (!page) return Promise.reject(new Error('The browser refused to open another window.'));

  return new Promise((resolve) => {
    const timer = setInterval(() => {
      const answer = readAddress(page);
      const isBack = answer?.startsWith(returnAddress);
      if (!isBack && !page.closed) return;
      clearInterval(timer);
      page.close();
      resolve(isBack ? answer : undefined);
    }, CHECK_INTERVAL_MS);
  });
};

/** Browsers allow reading the address only for pages of the same origin. */
function readAddress(page: Window): string | undefined {
  try {
    return page.location.href;
  } catch {
    return undefined;
  }
}
