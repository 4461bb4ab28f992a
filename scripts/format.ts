import { ended, startNode, tool } from './processes.ts';

const paths = process.argv.slice(2);
process.exitCode = await ended(
  startNode([
    tool('@biomejs/biome', 'biome'),
    'check',
    '--write',
    ...(paths.length > 0 ? paths : ['.']),
  ]),
);
