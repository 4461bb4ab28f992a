import { debounce } from 'es-toolkit/function';
import type { i18n, PostProcessorModule } from 'i18next';
import { DEFAULT_LANGUAGE } from '../supported-languages';

/** Texts that arrive within this time are rendered together. */
const RENDER_DELAY_MS = 300;
/** Newer texts aren't urgent, so the requests for the screen's data are sent first. */
const FETCH_DELAY_MS = 2000;

type Table = Record<string, string>;

/** Fetches newer texts of a namespace when a component uses it for the first time in a language. */
export class ReportNamespaces {
  private readonly used: Record<string, Set<string>>;
  private readonly runtime: i18n;
  private readonly rerender: () => void;

  constructor(languages: readonly string[], runtime: i18n) {
    this.used = Object.fromEntries(languages.map((language) => [language, new Set()]));
    this.runtime = runtime;
    // Components with texts render again after a change of the language, also to the same one.
    this.rerender = debounce(() => void runtime.changeLanguage(runtime.language), RENDER_DELAY_MS);
  }

  /** Finds the namespaces of looked-up texts. react-i18next reports only the default namespace. */
  readonly lookups: PostProcessorModule = {
    type: 'postProcessor',
    name: 'usedNamespaces',
    process: (text, _key, options) => {
      const { usedNS } = options.i18nResolved as { usedNS: string };
      this.addUsedNamespaces([usedNS]);
      return text;
    },
  };

  /** Called by react-i18next when a component uses texts. */
  addUsedNamespaces(namespaces: readonly string[]) {
    const { language } = this.runtime;
    const used = this.getUsed();
    for (const namespace of namespaces) {
      if (used.has(namespace)) continue;
      used.add(namespace);
      setTimeout(() => this.fetch(language, namespace), FETCH_DELAY_MS);
    }
  }

  getUsedNamespaces(): string[] {
    return [...this.getUsed()];
  }

  private getUsed(): Set<string> {
    const { language } = this.runtime;
    this.used[language] ??= new Set();
    return this.used[language];
  }

  private async fetch(language: string, namespace: string) {
    const getTexts = () => this.runtime.getResourceBundle(language, namespace);
    const before = getTexts();
    await this.runtime.reloadResources([language], [namespace]);
    if (isVisiblyChanged(language, before, getTexts())) this.rerender();
  }
}

/**
 * Whether components may show other texts than before. Added texts replace the English ones, and
 * English ones that weren't loaded yet aren't shown by any component.
 */
function isVisiblyChanged(language: string, before: Table = {}, after: Table = {}): boolean {
  const shown = Object.keys(language === DEFAULT_LANGUAGE ? before : after);
  return before !== after && shown.some((key) => before[key] !== after[key]);
}

/** Adds the reporter to an i18next instance and its clones, where react-i18next finds it. */
export const installReporter = (runtime: i18n, reporter: ReportNamespaces): i18n => {
  const clone = runtime.cloneInstance;
  return Object.assign(runtime, {
    reportNamespaces: reporter,
    cloneInstance: (...options: Parameters<typeof clone>) =>
      installReporter(clone(...options), reporter),
  });
};
