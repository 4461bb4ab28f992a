export { graphql } from './graphql';
export type * from './types';
