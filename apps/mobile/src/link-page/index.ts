import GET_USER from '@korvane/auth/src/generated/documents/GET_USER';
import type { SupportedLanguage } from '@korvane/translations';
import { requestEarly } from './ask';
import { readSettings, type Settings } from './settings';
import { THINGS } from './things';

/**
 * The scripts with the texts of each language. Those in English are part of the application's own.
 */
const TEXTS: Record<string, string[]> = {
  de: SCRIPTS_OF.deResources,
  fr: SCRIPTS_OF.frResources,
  it: SCRIPTS_OF.itResources,
} satisfies Record<Exclude<SupportedLanguage, 'en'>, string[]>;

/*
 * Runs before the application, on a page that was opened by a link. The address tells which screen
 * will open. So this script requests its data, its scripts and the signed-in user at once, and
 * shows a preview as soon as the API has answered.
 */
const open = async () => {
  const settings = readSettings();
  const thing = THINGS.find(({ path }) => path.test(location.pathname));
  if (!thing) return;
  // Before the scripts, which soon use all connections of the browser.
  if (settings.token) {
    requestEarly(GET_USER, { isLoggedIn: true, withLocation: false }, settings).catch(() => {});
  }
  const drawn = show(thing, settings).then(awaitPaint, () => {});
  await Promise.race([drawn, sleep(PREVIEW_PRIORITY_MS - performance.now())]);
  // The application starts while the scripts of the screen are loading.
  await fetchScripts(SCRIPTS_OF.loadInParts, TEXTS[settings.locale] ?? []);
  await fetchScripts(SCRIPTS_OF.linkedTexts, ...thing.scripts);
};

/**
 * For this time after the start, the preview has the network for itself. On a slow connection, the
 * first script of the application takes at least as long.
 */
const PREVIEW_PRIORITY_MS = 400;

const awaitPaint = () =>
  new Promise((resolve) => void requestAnimationFrame(() => setTimeout(resolve)));

const sleep = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Shows the preview. After an error there is none, and the application opens as usual. */
const show = async (thing: (typeof THINGS)[number], settings: Settings) => {
  const [, name = ''] = thing.path.exec(location.pathname) ?? [];
  const variables = thing.getVariables(decodeURIComponent(name), settings);
  const request = requestEarly(thing.document, variables, settings);
  const [answer, drawing] = await Promise.all([request, import('./drawing')]);
  const look = drawing.readLook(settings);
  const preview = answer ? thing.describe(drawing, answer, look) : undefined;
  if (preview) drawing.showPreview(preview);
};

/** Only preloads the scripts. They run when the application imports them. */
const fetchScripts = (...lists: string[][]) =>
  Promise.all(
    [...new Set(lists.flat())].map(
      (href) =>
        new Promise((resolve) => {
          const link = document.createElement('link');
          Object.assign(link, { rel: 'preload', as: 'script', fetchPriority: 'low', href });
          link.onload = link.onerror = resolve;
          document.head.append(link);
        }),
    ),
  );

open();
