import { type Run, runNode, tool } from './processes.ts';
import type { Selection } from './selection.ts';

export async function checkGeneratedFiles(): Promise<Run> {
  const generator = tool('@graphql-codegen/cli', 'graphql-codegen');
  const { exitCode, output } = await runNode([generator, '--config', 'codegen.ts', '--check']);
  return { exitCode, output: `${output.trim()}\nTo generate them again: npm run generate` };
}

export function checkLint(selection: Selection): Promise<Run> {
  const paths = selection.isEverything ? ['.'] : selection.paths;
  return runNode([tool('@biomejs/biome', 'biome'), 'ci', '--colors=off', ...paths]);
}

/** Files and exports that nothing needs. */
export async function checkUnused(): Promise<Run> {
  const cache = ['--cache', '--cache-location', '.cache/knip'];
  const { exitCode, output } = await runNode([tool('knip', 'knip'), '--no-progress', ...cache]);
  const help = `Delete what nothing uses. If other code will need an export, say @public in its comment; if a
program starts the file, name it in knip.json.`;
  return { exitCode, output: `${output.trim()}\n${help}` };
}

/** Checks all files, because a change in one folder can cause errors in another. */
export function checkTypes(): Promise<Run> {
  return compile();
}

/**
 * Checks the application with the files for phones in place of those for browsers. Errors that the
 * check above has found are left out.
 */
export async function checkPhoneTypes(web: Promise<Run>): Promise<Run> {
  const run = await compile('--project', 'phones/tsconfig.native.json');
  if (run.exitCode === 0 || !run.output) return run;
  const known = new Set(split((await web).output));
  const errors = split(run.output).filter((error) => !known.has(error));
  if (errors.length === 0) return { exitCode: 0, output: '' };
  const output = `On phones, files with the ending .native.ts or .native.tsx replace those beside them, so both need the
same exports. These errors only occur there:
${errors.join('\n')}`;
  return { ...run, output };
}

async function compile(...options: string[]): Promise<Run> {
  const compiler = tool('typescript', 'tsc');
  const run = await runNode([compiler, '--noEmit', '--pretty', 'false', ...options]);
  // The folder is missing until the package's first GraphQL text was compiled.
  const output = run.output.replace(
    /(Cannot find module '.*\/generated').*/g,
    '$1. To create it: npm run generate',
  );
  return { ...run, output };
}

/** Each error starts at the beginning of a line; its explanation is indented. */
function split(output: string): string[] {
  return output.trim().split(/\n(?=\S)/);
}
