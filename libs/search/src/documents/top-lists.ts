/*
 * Requests ranked instrument lists: daily ratings for one category, daily ratings for several, and
 * top movers in a chosen order.
 */
import { graphql } from '@korvane/gql';

export const GET_MOST_SEARCHED = graphql(`
  query getMostSearched(
    $category: InstrumentCategoryEnum
    $withPrices: Boolean! = false
    $currency: String! = "EUR"
  ) {
    mostSearched: getDailyRating(category: $category) {
      category
      items {
        rating
        instrument {
          ...BaseInstrument
          ...InstrumentPrices @include(if: $withPrices)
        }
      }
    }
  }
`);

export const GET_DAILY_TOP = graphql(`
  query getDailyRating($categories: [InstrumentCategoryEnum]) {
    getDailyRating(categories: $categories) {
      category
      items {
        rating
        instrument {
          ...BaseInstrument
        }
      }
    }
  }
`);

/**
 * currency has no default here, unlike in getMostSearched, so callers must pass it.
 */
export const GET_TOP_MOVERS = graphql(`
  query getTopMovers(
    $ordering: TopMoversOrdering!
    $limit: Int
    $offset: Int
    $currency: String!
  ) {
    getTopMovers(ordering: $ordering, limit: $limit, offset: $offset) {
      items {
        symbol
        instrument {
          ...BaseInstrument
          ...InstrumentPrices
        }
      }
    }
  }
`);
