import { throttle } from 'es-toolkit/function';
import type { PostProcessorModule } from 'i18next';
import { DEFAULT_LANGUAGE } from '../supported-languages';
import { getNamespaceUrl, type TranslationService } from './translation-service';

export type LastUsedConfig = TranslationService & {
  /** The minimum time between two requests, in milliseconds. */
  debounceSubmit: number;
};

type Resolved = { res?: unknown; exactUsedKey: string; usedNS: string };

/** Reports to the translation service which texts are still used, each once per start. */
export const createLastUsedReporter = (config: LastUsedConfig): PostProcessorModule => {
  const known = new Set<string>();
  let waiting: Record<string, string[]> = {};
  const submit = throttle(
    () => {
      for (const [namespace, keys] of Object.entries(waiting)) send(config, namespace, keys);
      waiting = {};
    },
    config.debounceSubmit,
    { edges: ['trailing'] },
  );

  const note = ({ res, exactUsedKey: key, usedNS: namespace }: Resolved) => {
    const name = `${namespace}:${key}`;
    if (res === undefined || known.has(name)) return;
    known.add(name);
    waiting[namespace] = [...(waiting[namespace] ?? []), key];
    submit();
  };

  return {
    type: 'postProcessor',
    name: 'lastUsed',
    process(text, _key, options) {
      note(options.i18nResolved as Resolved);
      return text;
    },
  };
};

export const isComplete = ({ projectId, version, apiKey }: TranslationService): boolean =>
  [projectId, version, apiKey].every(Boolean);

function send(config: LastUsedConfig, namespace: string, keys: string[]) {
  fetch(getNamespaceUrl(config, DEFAULT_LANGUAGE, namespace, ['used']), {
    method: 'POST',
    headers: { Authorization: config.apiKey, 'Content-Type': 'application/json' },
    body: JSON.stringify(keys),
  }).catch(() => {
    // A lost report doesn't matter: the text is reported again after the next start.
  });
}
