import { readFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { type ExecutableDefinitionNode, Kind, parse, visit } from 'graphql';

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
  return Array.from(code.matchAll(CALL), ([, constant, text = '']) => {
    const [definition, ...others] = parse(text, { noLocation: true }).definitions;
    if (!constant || !definition || others.length > 0) {
      throw new Error(`${file}: one constant for one definition, please.\n${text}`);
    }
    const executable = definition as ExecutableDefinitionNode;
    return { constant, definition: executable, folder, fragments: spreadsOf(executable), text };
  });
}

function spreadsOf(definition: ExecutableDefinitionNode): string[] {
  const names = new Set<string>();
  visit(definition, {
    [Kind.FRAGMENT_SPREAD]: ({ name }) => {
      names.add(name.value);
    },
  });
  return [...names];
}
