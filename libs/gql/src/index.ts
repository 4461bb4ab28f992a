export * as GraphQL from './catalogue';
export * from './catalogue';
export { codegenConfig } from './codegen-config';
export { graphql } from './generated/graphql';
export type * from './generated/types';
export { FRAGMENTS_TRANSFORM_MAP, OPERATIONS_TRANSFORM_MAP } from './name-maps';
export { excludeQueryVariables, getQueryVariables } from './query-variables';
export { TransactionType } from './transaction-type';
