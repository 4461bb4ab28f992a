import { setTimeout as wait } from 'node:timers/promises';
import { GraphQLError, getOperationAST, parse } from 'graphql';
import type { Plugin } from 'graphql-yoga';
import type { AnswerRules } from '../controls/answer-rules.ts';
import { errorExtensions } from './errors.ts';
import type { Exchange } from './handler.ts';

/** Lets a test lose, fail or delay answers as a bad network or a broken server would. */
export function steerAnswers(rules: AnswerRules): Plugin<object, Exchange> {
  return {
    async onParams({ context, params, setResult }) {
      const rule = rules.isEmpty()
        ? undefined
        : rules.take(operationNames(params.query, params.operationName));
      if (rule?.kind === 'delay') {
        await wait(rule.ms, undefined, { ref: false });
      } else if (rule?.kind === 'error') {
        const message = `The sandbox was asked to fail ${rule.operation}.`;
        const extensions = errorExtensions(rule.status, message, rule.body);
        setResult({ errors: [new GraphQLError(message, extensions)] });
      } else if (rule) {
        // Cut after the headers: a browser would quietly repeat a request that got nothing at all.
        context.res.writeHead(200, { 'content-length': 1 }).flushHeaders();
        context.req.socket.destroySoon();
        await new Promise(() => {});
      }
    },
  };
}

/** The operation's own name, if it has one, and the root fields that it asks for. */
function operationNames(query = '', operationName?: string): string[] {
  try {
    const operation = getOperationAST(parse(query), operationName);
    const fields = operation?.selectionSet.selections ?? [];
    return [operation, ...fields].flatMap((node) =>
      node && 'name' in node && node.name ? [node.name.value] : [],
    );
  } catch {
    // The regular answer will say what is wrong with the text.
    return [];
  }
}
