import { graphql } from '@korvane/gql';

export const GET_PORTFOLIO_IMPORT_OPTIONS = graphql(`
  query getPortfolioImportOptions(
    $category: PortfolioImportCategory
    $location: String
    $search: String
    $type: PortfolioImportType
    $limit: Int
    $page: Int
  ) {
    options: getPortfolioImportOptions(
      category: $category
      location: $location
      search: $search
      page: $page
      limit: $limit
      type: $type
    ) {
      name
      slug
      category
      features {
        type
        ... on WalletFeature {
          recommended
        }
        ... on APIFeature {
          recommended
        }
        ... on OpenbankingFeature {
          is_supported
          recommended
          location
          bics {
            id
            bic
          }
        }
        ... on PlaidFeature {
          recommended
        }
      }
    }
  }
`);

export const GET_PORTFOLIO_IMPORT_OPTION = graphql(`
  query getPortfolioImportOption(
    $location: String
    $slug: String!
    $type: PortfolioImportType
  ) {
    option: getPortfolioImportOption(slug: $slug, location: $location, type: $type) {
      name
      slug
      category
      features {
        type
        ... on WalletFeature {
          recommended
          overview {
            access {
              balance
              transactions {
                count
                period
              }
            }
            updates {
              count
              period
            }
          }
        }
        ... on APIFeature {
          recommended
          overview {
            access {
              balance
              transactions {
                count
                period
              }
            }
            updates {
              count
              period
            }
          }
        }
        ... on OpenbankingFeature {
          is_supported
          recommended
          location
          bics {
            id
            bic
          }
          overview {
            access {
              balance
              transactions {
                count
                period
              }
            }
            updates {
              count
              period
            }
          }
        }
        ... on PlaidFeature {
          recommended
          overview {
            updates {
              count
              period
            }
            access {
              balance
              transactions {
                count
                period
              }
            }
          }
        }
      }
    }
  }
`);
