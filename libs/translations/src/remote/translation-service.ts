import type { BackendModule } from 'i18next';

/** A project of the translation service Locize. */
export type TranslationService = {
  projectId: string;
  apiKey: string;
  version: string;
  /** Origin of the service. */
  address?: string;
};

/** The address of a namespace, or of what the service offers for it under `path`. */
export const getNamespaceUrl = (
  { projectId, version, address = 'https://api.locize.app' }: TranslationService,
  language: string,
  namespace: string,
  path: string[] = [],
): string =>
  [address, ...path, ...[projectId, version, language, namespace].map(encodeURIComponent)].join(
    '/',
  );

/** Reads the texts of one namespace from the service. */
export const createBackend = (service: TranslationService): BackendModule => ({
  type: 'backend',
  callbackApi: false,
  init() {},
  async read(language: string, namespace: string) {
    const response = await fetch(getNamespaceUrl(service, language, namespace));
    if (!response.ok) throw new Error(`No texts for ${language} ${namespace}: ${response.status}`);
    return getTexts(await response.json());
  },
});

/** A text that nobody has translated yet arrives empty and must not replace one that is there. */
function getTexts(answer: object): Record<string, string> {
  return Object.fromEntries(
    Object.entries(answer).filter(([, text]) => typeof text === 'string' && text !== ''),
  );
}
