import { graphql } from '@korvane/gql';

export const PORTFOLIO_ANALYSIS = graphql(`
  fragment PortfolioAnalysis on PortfolioAnalysis {
    allocation {
      score
      sectors {
        name
        value
      }
      countries {
        code
        value
      }
      currencies {
        code
        value
      }
      assets {
        name
        value
      }
    }
    risk {
      score
      instruments_category {
        name
        count
      }
    }
    fees {
      score
      fee_amount
    }
    macro_economic_factors {
      score
      categories {
        category
        explanation
      }
    }
    recommendations {
      category
      recommendation
    }
    overview {
      score
      normal_distribution
    }
  }
`);

export const GET_ANALYSIS_INFO = graphql(`
  query getAnalysisInfo {
    info: getAnalysisInfo {
      total
      used: analysis
    }
  }
`);

export const GET_ANALYSIS = graphql(`
  query getLastAnalysis($uuid: String) {
    analysis: getLastAnalysis(dashboard_uuid: $uuid) {
      created_at
      status
      analysis {
        ...PortfolioAnalysis
      }
    }
  }
`);

export const GET_HAS_ANALYSIS = graphql(`
  query getHasAnalysis($uuid: String) {
    analysis: getLastAnalysis(dashboard_uuid: $uuid) {
      created_at
      status
    }
  }
`);

export const CREATE_ANALYSIS = graphql(`
  mutation createAnalysis($payload: RequestAnalysisInput) {
    createAnalysis(payload: $payload) {
      created_at
      status
    }
  }
`);
