const CHECK_EVERY_MS = 200;

/** The page that providers send people back to. The other platforms lead on from it. */
export const getReturnAddress = (_webApplication: string) => `${location.origin}/signed-in.html`;

/** Shows a page in a window of its own until it leads back; without an answer, somebody closed it. */
export const openPage = (address: string, returnAddress: string): Promise<string | undefined> => {
  const page = window.open(address, '_blank', 'popup,width=480,height=640');
  if (!page) return Promise.reject(new Error('The browser refused to open another window.'));

  return new Promise((resolve) => {
    const timer = setInterval(() => {
      const answer = readAddress(page);
      const isBack = answer?.startsWith(returnAddress);
      if (!isBack && !page.closed) return;
      clearInterval(timer);
      page.close();
      resolve(isBack ? answer : undefined);
    }, CHECK_EVERY_MS);
  });
};

/** Only pages of our own tell where they are. */
function readAddress(page: Window): string | undefined {
  try {
    return page.location.href;
  } catch {
    return undefined;
  }
}
