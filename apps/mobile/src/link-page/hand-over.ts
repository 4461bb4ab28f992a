/** After this time without a move, a page has come to rest. */
const REST_MS = 150;
const FADE_MS = 200;

/**
 * Ends the preview once its screen stands: that goes to the same place, and does what was pressed.
 * Until then, nobody who listens or uses a keyboard finds two pages.
 */
export const handOver = (splash: HTMLElement, root: ShadowRoot, main: HTMLElement) => {
  const application = document.querySelector<HTMLElement>('#root');
  let isHeld = false;
  let moved = 0;
  let wish: Element | undefined;
  if (application) application.inert = true;

  const hold = ({ touches }: TouchEvent) => {
    isHeld = touches.length > 0;
  };
  for (const type of ['touchstart', 'touchend', 'touchcancel'] as const) {
    splash.addEventListener(type, hold, { passive: true });
  }
  main.addEventListener('scroll', () => {
    moved = performance.now();
  });

  root.addEventListener('click', (event) => {
    const link = (event.target as Element).closest('a');
    const isOurs = link?.origin === location.origin;
    // The screen has its own way back by now, and will be here in a moment.
    if (link?.className === 'wish' || (isOurs && parent.history.state?.position > 0)) {
      event.preventDefault();
      wish?.removeAttribute('aria-busy');
      wish = link ?? undefined;
      wish?.setAttribute('aria-busy', 'true');
    }
  });

  const leave = async () => {
    // Nobody loses the page from under their finger.
    while (isHeld || performance.now() - moved < REST_MS) await sleep(REST_MS);
    if (!splash.isConnected) return;
    const focused = root.activeElement;
    if (application) application.inert = false;
    splash.inert = true;
    try {
      if (main.scrollTop > 0) await follow(main);
      const twin = findTwin(focused)?.parentElement;
      twin?.closest<HTMLElement>('a, button, [tabindex]')?.focus({ preventScroll: true });
      findTwin(wish)?.parentElement?.click();
    } catch {
      // An old browser can't look for them, and the screen is here all the same.
    }
    splash.style.opacity = '0';
    await sleep(FADE_MS);
    splash.remove();
  };
  splash.addEventListener('leave', leave, { once: true });
};

/** Brings the screen's texts to where the reader has those of the preview. */
const follow = async (main: HTMLElement) => {
  const [text] = readTexts(main);
  const twin = findTwin(main);
  const scroller = twin?.parentElement && findScroller(twin.parentElement);
  if (!text || !twin || !scroller) return;
  scroller.scrollTop += getTop(twin) - getTop(text);
  // What moves along with the page is drawn a little later.
  await sleep(50);
};

const getTop = (text: Text) => {
  const range = document.createRange();
  range.selectNode(text);
  return range.getBoundingClientRect().top;
};

const sleep = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const readTexts = (element: Element) => {
  const walker = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  const texts: Text[] = [];
  while (walker.nextNode()) texts.push(walker.currentNode as Text);
  return texts;
};

/** What shows the same text on the screen. */
const findTwin = (element: Element | null | undefined) => {
  const application = document.querySelector('#root');
  const [wanted] = element ? readTexts(element) : [];
  if (!application || !wanted) return undefined;
  return readTexts(application).find(
    ({ data, parentElement }) => data === wanted.data && parentElement?.checkVisibility(),
  );
};

const findScroller = (element: Element): Element | null => {
  const { overflowY } = getComputedStyle(element);
  const isScroller = /auto|scroll/.test(overflowY) && element.scrollHeight > element.clientHeight;
  return isScroller || !element.parentElement ? element : findScroller(element.parentElement);
};
