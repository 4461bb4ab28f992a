import { type Run, runNode, tool } from './processes.ts';
import type { Selection } from './selection.ts';

export async function checkGeneratedFiles(): Promise<Run> {
  const generator = tool('@graphql-codegen/cli', 'graphql-codegen');
  const { exitCode, output } = await runNode([generator, '--config', 'codegen.ts', '--check']);
  return { exitCode, output: `${output.trim()}\nTo make them anew: npm run generate` };
}

export function checkLint(selection: Selection): Promise<Run> {
  const paths = selection.isEverything ? ['.'] : selection.paths;
  return runNode([tool('@biomejs/biome', 'biome'), 'ci', '--colors=off', ...paths]);
}

/** The whole tree as browsers get it. */
export function checkTypes(selection: Selection): Promise<Run> {
  return compile(selection);
}

/**
 * The application once more, with the phones' own files in place of the browser's. Of what is wrong
 * for both, the check above has told already.
 */
export async function checkPhoneTypes(selection: Selection, web: Promise<Run>): Promise<Run> {
  const run = await compile(selection, '--project', 'phones/tsconfig.native.json');
  if (run.exitCode === 0 || !run.output) return run;
  const known = new Set(split((await web).output));
  const complaints = split(run.output).filter((complaint) => !known.has(complaint));
  if (complaints.length === 0) return { exitCode: 0, output: '' };
  const output = `On phones a file in .native.ts or .native.tsx takes the place of the one beside it,
so both must offer the same. There, these don't fit together:
${complaints.join('\n')}`;
  return { ...run, output };
}

/**
 * The compiler needs the whole tree to understand a part of it, so a selection only
 * decides which of its complaints count.
 */
async function compile(selection: Selection, ...options: string[]): Promise<Run> {
  const run = await runNode([
    tool('typescript', 'tsc'),
    '--noEmit',
    '--pretty',
    'false',
    ...options,
  ]);
  // The first GraphQL text of a package was written.
  run.output = run.output.replace(
    /(Cannot find module '.*\/generated').*/g,
    '$1. To make it: npm run generate',
  );
  if (run.exitCode === 0 || selection.isEverything) return run;
  const chosen = split(run.output).filter((complaint) => {
    const file = /^(.+?)\(\d+,\d+\): /.exec(complaint)?.[1];
    return !file || selection.covers(file);
  });
  return { exitCode: chosen.length > 0 ? run.exitCode : 0, output: chosen.join('\n') };
}

/** A complaint starts at the margin, its explanation is indented. */
function split(output: string): string[] {
  return output.trim().split(/\n(?=\S)/);
}
