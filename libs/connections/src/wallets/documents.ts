import { graphql } from '@korvane/gql';

export const CHECK_WALLET_ADDRESS = graphql(`
  query checkWalletAddress($walletAddress: String!) {
    address: checkWalletAddress(walletAddress: $walletAddress) {
      wallet_type
    }
  }
`);

export const CREATE_WALLET_CONNECTION = graphql(`
  mutation createWalletConnection($payload: createWalletConnectionInput) {
    connection: createWalletConnection(payload: $payload) {
      id
    }
  }
`);
