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

/** One text that a module hands to `graphql`. */
export interface Source {
  /** The module's constant for it, which also names the compiled file. */
  constant: string;
  definition: ExecutableDefinitionNode;
  /** The folder that the module takes `graphql` from. */
  folder: string;
  /** What it spreads itself, in the order of the text. */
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
    // Faults in the text are told with the line of the file.
    const above = code.slice(0, index + call.indexOf('`')).replace(/.+/g, '');
    const located = new Text(above + text, relative(process.cwd(), file));
    const [definition, ...others] = parse(located).definitions;
    if (!constant || !definition || others.length > 0) {
      throw new Error(`${file}: one constant for one definition, please.\n${text}`);
    }
    const executable = definition as ExecutableDefinitionNode;
    return { constant, definition: executable, folder, fragments: spreadsOf(executable), text };
  });
}

/** The tree of a text alone, which is the same wherever that stands. */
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
