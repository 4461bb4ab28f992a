import { createLookup } from '@korvane/gql/src/lookup';
import STORED_USER from './documents/STORED_USER';

export const graphql = createLookup({
  "\n  query {\n    me {\n      id\n      country {\n        code\n        name\n      }\n      created\n      currency\n      email\n      language\n      tax_rate\n      taxes_enabled\n    }\n  }\n": STORED_USER,
});
