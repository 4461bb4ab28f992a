import type { GraphQLSchema } from 'graphql';
import { createYoga, type Plugin } from 'graphql-yoga';
import type { Services } from '../services.ts';
import { compressedAnswers } from './compressed-answers.ts';
import { toApiError } from './errors.ts';
import { type HttpExchange, steerAnswers } from './steered-answers.ts';

export function createApiHandler(schema: GraphQLSchema, services: Services) {
  return createYoga<HttpExchange>({
    schema,
    graphqlEndpoint: '/',
    context: ({ request }) => ({
      ...services,
      authorization: request.headers.get('authorization'),
      headers: request.headers,
      origin: new URL(request.url).origin,
    }),
    plugins: [steerAnswers(services.answers), uniformErrors, compressedAnswers],
    // `mayCall` checks the origin for the whole server.
    cors: false,
    maskedErrors: false,
    graphiql: false,
    landingPage: false,
    logging: false,
  });
}

const uniformErrors: Plugin = {
  onResultProcess({ result, setResult }) {
    if ('errors' in result && result.errors) {
      setResult({ ...result, errors: result.errors.map(toApiError) });
    }
  },
};
