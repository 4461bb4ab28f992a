import GET_USER from '@korvane/auth/src/generated/documents/GET_USER';
import type { SupportedLanguage } from '@korvane/translations';
import { ask } from './ask';
import { readSettings, type Settings } from './settings';
import { THINGS } from './things';

/** Nothing is drawn before the texts of its language are here; the application itself has English. */
const TEXTS: Record<string, string[]> = {
  de: SCRIPTS_OF.deResources,
  fr: SCRIPTS_OF.frResources,
  it: SCRIPTS_OF.itResources,
} satisfies Record<Exclude<SupportedLanguage, 'en'>, string[]>;

/*
 * Runs before the application, on a page that was opened by a link. The address says what will be
 * shown: its contents, its scripts and whoever is here are on their way at once, and what the link
 * names can be read as soon as the API has told of it.
 */
const open = async () => {
  const settings = readSettings();
  const thing = THINGS.find(({ path }) => path.test(location.pathname));
  if (!thing) return;
  // Before the scripts, for which a browser soon has no connection left.
  if (settings.token) {
    ask(GET_USER, { isLoggedIn: true, withLocation: false }, settings).catch(() => {});
  }
  const drawn = show(thing, settings).then(awaitPaint, () => {});
  await Promise.race([drawn, sleep(PATIENCE_MS - performance.now())]);
  // The application begins its work while those of the screen are on their way.
  await fetchScripts(SCRIPTS_OF.loadInParts, TEXTS[settings.locale] ?? []);
  await fetchScripts(SCRIPTS_OF.linkedTexts, ...thing.scripts);
};

/**
 * What is linked comes before scripts. On a slow line the application's first one is on its way so long
 * at least.
 */
const PATIENCE_MS = 400;

const awaitPaint = () =>
  new Promise((resolve) => void requestAnimationFrame(() => setTimeout(resolve)));

const sleep = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** What fails here is left to the application. */
const show = async (thing: (typeof THINGS)[number], settings: Settings) => {
  const [, name = ''] = thing.path.exec(location.pathname) ?? [];
  const variables = thing.getVariables(decodeURIComponent(name), settings);
  const question = ask(thing.question, variables, settings);
  const [answer, drawing] = await Promise.all([question, import('./drawing')]);
  const look = drawing.readLook(settings);
  const preview = answer ? thing.describe(drawing, answer, look) : undefined;
  if (preview) drawing.showPreview(preview);
};

/** They run when the application asks for them. */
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
