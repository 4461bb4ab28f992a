import { type Run, runNode, tool } from './processes.ts';
import type { Selection } from './selection.ts';

export function checkGeneratedFiles(): Promise<Run> {
  const generator = tool('@graphql-codegen/cli', 'graphql-codegen');
  return runNode([generator, '--config', 'codegen.ts', '--check']);
}

export function checkLint(selection: Selection): Promise<Run> {
  const paths = selection.isEverything ? ['.'] : selection.paths;
  return runNode([tool('@biomejs/biome', 'biome'), 'ci', '--colors=off', ...paths]);
}

/**
 * The compiler needs the whole tree to understand a part of it, so a selection only
 * decides which of its complaints count.
 */
export async function checkTypes(selection: Selection): Promise<Run> {
  const run = await runNode([tool('typescript', 'tsc'), '--noEmit', '--pretty', 'false']);
  if (run.exitCode === 0 || selection.isEverything) return run;
  // A complaint starts at the margin, its explanation is indented.
  const complaints = run.output.split(/\n(?=\S)/);
  const chosen = complaints.filter((complaint) => {
    const file = /^(.+?)\(\d+,\d+\): /.exec(complaint)?.[1];
    return !file || selection.covers(file);
  });
  return { exitCode: chosen.length > 0 ? run.exitCode : 0, output: chosen.join('\n') };
}
