import { readFileSync } from 'node:fs';
import { stripTypeScriptTypes } from 'node:module';
import { dirname, join } from 'node:path';
import { type Context, SourceTextModule } from 'node:vm';

/**
 * Loads a module and its imports in another realm. So its arrays, promises and errors belong to
 * that realm, and the application recognises them.
 */
export const loadModule = async (path: string, context: Context) => {
  const loaded = new Map<string, SourceTextModule>();
  const load = (file: string) => {
    const code = stripTypeScriptTypes(readFileSync(file, 'utf8'));
    const module = loaded.get(file) ?? new SourceTextModule(code, { context, identifier: file });
    loaded.set(file, module);
    return module;
  };
  const module = load(path);
  await module.link((specifier, { identifier }) => load(join(dirname(identifier), specifier)));
  await module.evaluate();
  return module.namespace;
};
