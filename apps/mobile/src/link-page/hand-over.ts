/** After this time without a scroll event, scrolling has ended. */
const SCROLL_END_MS = 150;
const FADE_MS = 200;

/**
 * Replaces the preview by the linked screen when the application sends the event `leave`. The
 * screen takes over the scroll position, the focus and the last press on a link without an address.
 * Until then, the screen is inert, so that keyboards and screen readers find only one page.
 */
export const handOver = (splash: HTMLElement, root: ShadowRoot, main: HTMLElement) => {
  const application = document.querySelector<HTMLElement>('#root');
  let isTouched = false;
  let lastScroll = 0;
  let pressed: Element | undefined;
  if (application) {
    application.inert = true;
    // The browser needn't paint it, and doesn't count its steps as jumps of the page.
    application.style.visibility = 'hidden';
  }

  const updateTouch = ({ touches }: TouchEvent) => {
    isTouched = touches.length > 0;
  };
  for (const type of ['touchstart', 'touchend', 'touchcancel'] as const) {
    splash.addEventListener(type, updateTouch, { passive: true });
  }
  main.addEventListener('scroll', () => {
    lastScroll = performance.now();
  });

  root.addEventListener('click', (event) => {
    const link = (event.target as Element).closest('a');
    const isOurs = link?.origin === location.origin;
    // These presses are repeated on the screen as soon as it is shown. All other links load another
    // page, also those of the application until it has written its first entries into the history.
    if (link?.className === 'deferred' || (isOurs && parent.history.state?.position > 0)) {
      event.preventDefault();
      pressed?.removeAttribute('aria-busy');
      pressed = link ?? undefined;
      pressed?.setAttribute('aria-busy', 'true');
    }
  });

  const leave = async () => {
    // The screen still draws its last changes in the current task.
    await sleep(0);
    // Not while the user touches or scrolls the page.
    while (isTouched || performance.now() - lastScroll < SCROLL_END_MS) await sleep(SCROLL_END_MS);
    if (!splash.isConnected) return;
    const focused = root.activeElement;
    if (application) {
      application.inert = false;
      application.style.visibility = '';
    }
    splash.inert = true;
    if (main.scrollTop > 0) await copyScrollPosition(main);
    const twin = findTwin(focused)?.parentElement;
    twin?.closest<HTMLElement>('a, button, [tabindex]')?.focus({ preventScroll: true });
    findTwin(pressed)?.parentElement?.click();
    splash.style.opacity = '0';
    await sleep(FADE_MS);
    splash.remove();
  };
  splash.addEventListener('leave', leave, { once: true });
};

/** Scrolls the screen so that its texts are where the preview has them. */
const copyScrollPosition = async (main: HTMLElement) => {
  const [text] = readTexts(main);
  const twin = findTwin(main);
  const scroller = twin?.parentElement && findScroller(twin.parentElement);
  if (!text || !twin || !scroller) return;
  scroller.scrollTop += getTop(twin) - getTop(text);
  // Elements that move while scrolling are drawn a little later.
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

/** The visible text node of the screen with the same text. Old browsers have no `checkVisibility`. */
const findTwin = (element: Element | null | undefined) => {
  const application = document.querySelector('#root');
  const [wanted] = element ? readTexts(element) : [];
  if (!application || !wanted) return undefined;
  return readTexts(application).find(
    ({ data, parentElement }) => data === wanted.data && parentElement?.getClientRects().length,
  );
};

const findScroller = (element: Element): Element | null => {
  const { overflowY } = getComputedStyle(element);
  const isScroller = /auto|scroll/.test(overflowY) && element.scrollHeight > element.clientHeight;
  return isScroller || !element.parentElement ? element : findScroller(element.parentElement);
};
