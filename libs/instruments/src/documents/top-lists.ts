/*
 * Queries for ranked lists of instruments: those the community views most, and those traded most.
 */
import { graphql } from '@korvane/gql';

export const MOST_TRADED_SCORE_WITH_EOD = graphql(`
  fragment MostTradedScoreWithEod on MostTradedScore {
    isin
    score
    rank
    instrument {
      ...InstrumentWithEOD
    }
  }
`);

/**
 * Takes no currency, so it can select only BaseInstrument. The fragments with prices would need
 * `$currency`.
 */
export const GET_BASE_COMMUNITY_TOP = graphql(`
  query getCommunityTop {
    communityTop: getCommunityTop {
      stock {
        instrument {
          ...BaseInstrument
        }
      }
      etf {
        instrument {
          ...BaseInstrument
        }
      }
      crypto {
        instrument {
          ...BaseInstrument
        }
      }
    }
  }
`);

/**
 * `$currency` serves twice: as an argument of the list, and for the prices inside the nested
 * InstrumentWithEOD.
 */
export const GET_MOST_TRADED_LIST_WITH_EOD = graphql(`
  query getMostTradedListWithEod(
    $category: String!
    $type: String!
    $period: String
    $offset: Int
    $limit: Int
    $currency: String!
  ) {
    mostTradedList(
      category: $category
      type: $type
      period: $period
      offset: $offset
      limit: $limit
      currency: $currency
    ) {
      ...MostTradedScoreWithEod
    }
  }
`);
