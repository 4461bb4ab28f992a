import { graphql } from '@korvane/gql';

export const PARSE_BROKER_STATEMENT = graphql(`
  mutation parseBrokerStatement($file: UploadID!) {
    parseBrokerStatement(file: $file) {
      activities
      errorMessage
      status
    }
  }
`);

export const GET_DUPLICATED_TRANSACTIONS = graphql(`
  query checkDuplicatesTransactions($payload: TransactionCheckDuplicatesInput!) {
    result: checkDuplicatesTransactions(payload: $payload) {
      duplicates {
        isin
        units
        transaction_type
        timestamp
      }
    }
  }
`);

export const BULK_TRANSACTIONS_IMPORT = graphql(`
  mutation importTransactions($payload: TransactionImportInput!) {
    importTransactions(payload: $payload) {
      id
    }
  }
`);
