import { readFileSync, writeFileSync } from 'node:fs';
import { workerData } from 'node:worker_threads';
import { minify_sync as minify } from 'terser';

/** A module, and what the bundler adds to it: its number and the numbers of its dependencies. */
const MODULE = /^(__d\(function .*\{\n[\s\S]*?\n\})(,\d+,[[{].*\);)$/gm;
const POLYFILL = /^\(function .*\{\n[\s\S]*?\n\}\)\(typeof globalThis .*\);$/gm;

const LETTERS = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ';

/**
 * Gives the variables of all modules the same names: a, b, … Terser's own choice depends on the
 * letters that a module contains, and makes the compressed scripts 5 % larger.
 */
const getName = (index: number): string => {
  const rest = Math.floor(index / LETTERS.length);
  return (rest > 0 ? getName(rest - 1) : '') + LETTERS[index % LETTERS.length];
};

const shorten = (code: string): string =>
  minify(code, {
    // The same as Expo's.
    compress: { arrows: false, reduce_funcs: false },
    format: { ascii_only: true, quote_style: 3, wrap_iife: true },
    mangle: { nth_identifier: { get: getName } },
  }).code ?? code;

for (const script of workerData as string[]) {
  const code = readFileSync(script, 'utf8')
    .replace(POLYFILL, shorten)
    .replace(MODULE, (_, module, numbers) => shorten(`${module});`).slice(0, -2) + numbers);
  writeFileSync(script, code);
}
