import { debounce } from 'es-toolkit/function';
import type { i18n, PostProcessorModule } from 'i18next';

/** Texts that arrive close together are drawn together. */
const REDRAW_DELAY = 300;
/** The screen that asks stands without newer texts; until then the line is for what it waits for. */
const PATIENCE = 2000;

/** Fetches newer texts of a namespace the first time that a view uses it in a language. */
export class ReportNamespaces {
  private readonly used: Record<string, Set<string>>;
  private readonly runtime: i18n;
  private readonly redraw: () => void;

  constructor(languages: readonly string[], runtime: i18n) {
    this.used = Object.fromEntries(languages.map((language) => [language, new Set()]));
    this.runtime = runtime;
    // Every translated view follows a change of language, also to the same one.
    this.redraw = debounce(() => void runtime.changeLanguage(runtime.language), REDRAW_DELAY);
  }

  /** The view binding sees only the default namespace: keys name theirs when a text is looked up. */
  readonly lookups: PostProcessorModule = {
    type: 'postProcessor',
    name: 'usedNamespaces',
    process: (text, _key, options) => {
      const { usedNS } = options.i18nResolved as { usedNS: string };
      this.addUsedNamespaces([usedNS]);
      return text;
    },
  };

  /** The view binding calls it whenever a view asks for texts. */
  addUsedNamespaces(namespaces: readonly string[]) {
    const { language } = this.runtime;
    const used = this.getUsed();
    for (const namespace of namespaces) {
      if (used.has(namespace)) continue;
      used.add(namespace);
      setTimeout(() => this.fetch(language, namespace), PATIENCE);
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
    if (!areSame(before, getTexts())) this.redraw();
  }
}

function areSame(before: object | undefined, after: object | undefined): boolean {
  // After a failure they are the very same, or still absent.
  if (before === after) return true;
  return !!before && !!after && String(Object.values(before)) === String(Object.values(after));
}

/** Makes the runtime and whatever is cloned from it tell the reporter which namespaces are used. */
export const installReporter = (runtime: i18n, reporter: ReportNamespaces): i18n => {
  const clone = runtime.cloneInstance;
  return Object.assign(runtime, {
    reportNamespaces: reporter,
    cloneInstance: (...options: Parameters<typeof clone>) =>
      installReporter(clone(...options), reporter),
  });
};
