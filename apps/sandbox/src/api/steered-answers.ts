import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { type ExecutionResult, GraphQLError, getOperationAST, parse } from 'graphql';
import type { Plugin } from 'graphql-yoga';
import type { AnswerRule, AnswerRules } from '../answer-rules.ts';
import { errorExtensions } from './errors.ts';
import { makeHoles } from './holes.ts';

export interface HttpExchange {
  req: IncomingMessage;
  res: ServerResponse;
}

/** Lets tests drop, fail, delay or change answers, as a bad network or a real server does. */
export function steerAnswers(rules: AnswerRules): Plugin<object, HttpExchange> {
  return {
    async onParams({ context, params, paramsHandler, setParamsHandler, setResult }) {
      const rule = rules.isEmpty()
        ? undefined
        : rules.take(operationNames(params.query, params.operationName));
      if (rule?.kind === 'holes') {
        setParamsHandler(async (payload) => {
          const result = await paramsHandler(payload);
          return 'data' in result ? { ...result, data: makeHoles(result.data) as object } : result;
        });
      } else if (rule?.done) {
        setParamsHandler(async (payload) => {
          const result = await paramsHandler(payload);
          return (await follow(rule, context)) ?? result;
        });
      } else if (rule) {
        const result = await follow(rule, context);
        if (result) {
          setResult(result);
        }
      }
    },
  };
}

/** Gives the answer that replaces the real one, if there is one. */
async function follow(
  rule: Exclude<AnswerRule, { kind: 'holes' }>,
  { req, res }: HttpExchange,
): Promise<ExecutionResult | undefined> {
  switch (rule.kind) {
    case 'delay':
      await wait(rule.ms, undefined, { ref: false });
      return undefined;
    case 'error': {
      const message = `The sandbox was asked to fail ${rule.operation}.`;
      const extensions = errorExtensions(rule.status, message, rule.body);
      return { errors: [new GraphQLError(message, extensions)] };
    }
    case 'network':
      // The connection ends after the headers, because browsers repeat requests without any answer.
      res.writeHead(200, { 'content-length': 1 }).flushHeaders();
      req.socket.destroySoon();
      return never();
    case 'silence':
      return never();
  }
}

function never() {
  return new Promise<never>(() => {});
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
    // The regular answer reports the syntax error.
    return [];
  }
}
