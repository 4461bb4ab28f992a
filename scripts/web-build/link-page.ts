import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { ApolloClient, ApolloLink, type DocumentNode, InMemoryCache } from '@apollo/client';
import { LocalState } from '@apollo/client/local-state';
import { build, type Plugin } from 'esbuild';
import { print } from 'graphql';
import { of } from 'rxjs';
import { withoutUnused } from '../editor-page.ts';
import type { Settings } from '../processes.ts';
import { UserError } from '../user-error.ts';
import { importSource, withoutStrangers } from './import-source.ts';

const SCRIPTS = '/_expo/static/js/web/';
/** The name of the lists in the sources of `link-page/`. */
const LISTS = 'SCRIPTS_OF';

/** The part that is loaded while the API answers. */
const LATER = './drawing';

/**
 * Adds the scripts of `link-page/` to the page. They are small, know the scripts of each linked
 * screen, and send the same queries as the application.
 */
export async function addLinkPage(project: string, folder: string, settings: Settings) {
  const define = describeSettings(project, settings);
  const screens = describeScreens(folder);
  const write = (code: string) => {
    const hash = createHash('sha256').update(code).digest('hex').slice(0, 16);
    const name = `${SCRIPTS}link-${hash}.js`;
    writeFileSync(join(folder, name), code);
    return name;
  };
  const sources = join(project, 'src/link-page');
  const later = write(`const process={env:{}};${await bundle(join(sources, LATER), define)}`);
  const code = await bundle(join(sources, 'index.ts'), define, later);
  const name = write(`{const process={env:{}},${LISTS}={${pickLists(code, screens)}};${code}}`);

  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  // Must run before the application, which replaces the address of the page.
  const script = `<script>
    if (location.pathname !== '/') document.write(
      '<script src="${name}" defer><\\/script><link rel="modulepreload" href="${later}">'
    );
  </script>`;
  writeFileSync(
    page,
    html.replace('<script src=', (first) => script + first),
  );
}

/**
 * Bundles a part of `link-page/`: the first one as a script that loads `later`, and that as a
 * module.
 */
async function bundle(
  entry: string,
  define: Record<string, string>,
  later?: string,
): Promise<string> {
  const nameLater: Plugin = {
    name: 'name-later',
    setup({ onResolve }) {
      onResolve({ filter: /./ }, ({ path }) =>
        later && path === LATER ? { path: later, external: true } : undefined,
      );
    },
  };
  const { outputFiles } = await build({
    entryPoints: [entry],
    bundle: true,
    define,
    format: later ? 'iife' : 'esm',
    legalComments: 'none',
    minify: true,
    plugins: [nameLater, printQuestions, workOut, withoutStrangers, withoutUnused],
    write: false,
  });
  const code = outputFiles[0]?.text ?? '';
  const [stranger] = code.match(/require\("[^"]+"\)|(?<=from")[^"]+/) ?? [];
  if (stranger) throw new UserError(`link-page/ must not import ${stranger}.`);
  return code;
}

/** The lists of scripts that the code uses. */
function pickLists(code: string, screens: Map<string, string>): string {
  const names = new Set(code.match(new RegExp(`(?<=${LISTS}\\.)\\w+`, 'g')));
  return [...names]
    .map((name) => {
      const list = screens.get(name);
      if (!list)
        throw new UserError(`The build contains no scripts for ${name}, which link-page/ needs.`);
      return `${name}:${list}`;
    })
    .join();
}

function describeSettings(project: string, settings: Settings): Record<string, string> {
  const { version } = JSON.parse(readFileSync(join(project, 'app.json'), 'utf8')).expo;
  const values = Object.entries({ ...settings, APP_VERSION: version }).filter(([name]) =>
    /^(EXPO_PUBLIC_|APP_VERSION)/.test(name),
  );
  return Object.fromEntries(
    values.map(([name, value]) => [`process.env.${name}`, JSON.stringify(value ?? '')]),
  );
}

/** The scripts of each module that is loaded with `import()`, by the names of its exports. */
function describeScreens(folder: string): Map<string, string> {
  const scripts = join(folder, SCRIPTS);
  const sources = readdirSync(scripts).map((name) => readFileSync(join(scripts, name), 'utf8'));
  const lists = new Map(
    sources.flatMap((source) =>
      [...source.matchAll(/"(\d+)":(\["\/_expo[^\]]+\])/g)].map(([, id = '', list = '']) => [
        id,
        list,
      ]),
    ),
  );
  return new Map(
    sources.flatMap((source) =>
      source.split(/(?=\b__d\()/).flatMap((module) => {
        const [, id = ''] = [...module.matchAll(/\},(\d+),[[{]/g)].at(-1) ?? [];
        const list = lists.get(id);
        const names = list ? module.matchAll(/\.defineProperty\(\w+,"(\w+)"/g) : [];
        return [...names].map(([, name = '']) => [name, list ?? ''] as const);
      }),
    ),
  );
}

/** Replaces each query by the text that the application sends. */
const printQuestions: Plugin = {
  name: 'print-questions',
  setup({ onLoad, onResolve, resolve }) {
    const namespace = 'questions';
    onResolve({ filter: /\/generated\/documents\// }, async ({ path, pluginData, ...place }) => {
      if (pluginData || !place.importer.includes('link-page')) return undefined;
      return { ...(await resolve(path, { ...place, pluginData: namespace })), namespace };
    });
    onLoad({ filter: /./, namespace }, async ({ path }) => ({
      contents: await printAsSent((await importSource(path)).default as DocumentNode),
      loader: 'text',
    }));
  },
};

/** Computes texts and styles during the build, because their sources contain much more. */
const workOut: Plugin = {
  name: 'work-out',
  setup({ onLoad }) {
    onLoad({ filter: /link-page[\\/](styles|texts)\.ts$/ }, async ({ path }) => ({
      contents: JSON.stringify((await importSource(path)).default).replaceAll(/(\\n| )+/g, ' '),
      loader: 'json',
    }));
  },
};

async function printAsSent(query: DocumentNode): Promise<string> {
  let text = '';
  const link = new ApolloLink((operation) => {
    text = print(operation.query).replace(/\n\s*/g, ' ');
    return of({ data: {} });
  });
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link,
    localState: new LocalState(),
  });
  await client.query({ query, fetchPolicy: 'no-cache', errorPolicy: 'all' });
  return text;
}
