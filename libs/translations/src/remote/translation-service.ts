import type { BackendModule } from 'i18next';

/** A project of the translation service Locize. */
export type TranslationService = {
  projectId: string;
  apiKey: string;
  version: string;
  /** The address of the service. */
  address: string;
};

/** The address of a namespace. `path` selects another function of the service for it. */
export const getNamespaceUrl = (
  { projectId, version, address }: TranslationService,
  language: string,
  namespace: string,
  path: string[] = [],
): string =>
  [address, ...path, ...[projectId, version, language, namespace].map(encodeURIComponent)].join(
    '/',
  );

/** Loads the texts of a namespace from the service. */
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

/** Removes empty texts, which aren't translated yet and must not replace existing ones. */
function getTexts(answer: object): Record<string, string> {
  return Object.fromEntries(
    Object.entries(answer).filter(([, text]) => typeof text === 'string' && text !== ''),
  );
}
