import { readFileSync } from 'node:fs';
import { dirname, relative, resolve } from 'node:path';
import {
  type ASTNode,
  type ExecutableDefinitionNode,
  Kind,
  parse,
  Source as Text,
  visit,
} from 'graphql';

/** A text that a module passes to `graphql`. */
export interface Source {
  /** The name of the constant for it, and of the compiled file. */
  constant: string;
  definition: ExecutableDefinitionNode;
  /** The folder from which the module imports `graphql`. */
  folder: string;
  /** The fragments that the text spreads itself, in their order. */
  fragments: string[];
  text: string;
}

const IMPORT = /^import \{[^}]*\bgraphql\b[^}]*\} from '([^']+)'/m;
const CALL = /(?:const (\w+) = )?\bgraphql\(`([^`]*)`\)/g;

export function readSources(file: string, catalogue: string): Source[] {
  const code = readFileSync(file, 'utf8');
  const origin = IMPORT.exec(code)?.[1];
  if (!origin) return [];
  const folder = origin.startsWith('.') ? resolve(dirname(file), origin) : catalogue;
  return Array.from(code.matchAll(CALL), ({ 0: call, 1: constant, 2: text = '', index }) => {
    // Keeps the line breaks before the text, so that errors have the line number of the file.
    const above = code.slice(0, index + call.indexOf('`')).replace(/.+/g, '');
    const located = new Text(above + text, relative(process.cwd(), file));
    const [definition, ...others] = parse(located).definitions;
    if (!constant || !definition || others.length > 0) {
      throw new Error(`${file}: a text needs a constant, and exactly one definition.\n${text}`);
    }
    const executable = definition as ExecutableDefinitionNode;
    return { constant, definition: executable, folder, fragments: spreadsOf(executable), text };
  });
}

/** Removes the positions in the text, so that equal texts give equal trees. */
export const withoutPlaces = <Node extends ASTNode>(node: Node): Node =>
  JSON.parse(JSON.stringify(node, (key, value) => (key === 'loc' ? undefined : value)));

function spreadsOf(definition: ExecutableDefinitionNode): string[] {
  const names = new Set<string>();
  visit(definition, {
    [Kind.FRAGMENT_SPREAD]: ({ name }) => {
      names.add(name.value);
    },
  });
  return [...names];
}
