/*
 * Reads, creates and updates tooltips. The four operations share the Tooltip fragment, so a
 * tooltip has the same shape in each response.
 */
import { graphql } from '../generated';

export const TOOLTIP = graphql(`
  fragment Tooltip on Tooltip {
    name
    viewed
    category
  }
`);

export const GET_TOOLTIP = graphql(`
  query getTooltip($name: String!) {
    getTooltip(name: $name) {
      ...Tooltip
    }
  }
`);

/**
 * Every variable is nullable, so a caller can leave out any filter; GraphQL then treats the
 * argument as not given.
 */
export const GET_TOOLTIPS = graphql(`
  query getTooltips(
    $limit: Int
    $offset: Int
    $name: String
    $names: [String]
    $viewed: Boolean
    $category: String
    $categories: [String]
  ) {
    getTooltips(
      limit: $limit
      offset: $offset
      name: $name
      name__in: $names
      viewed: $viewed
      category: $category
      category__in: $categories
    ) {
      count
      results {
        ...Tooltip
      }
    }
  }
`);

export const CREATE_TOOLTIP = graphql(`
  mutation createTooltip($payload: TooltipCreateInput!) {
    createTooltip(payload: $payload) {
      ...Tooltip
    }
  }
`);

/**
 * The tooltip to change is identified by its name, not by an id.
 */
export const UPDATE_TOOLTIP = graphql(`
  mutation updateTooltip($name: String!, $payload: TooltipUpdateInput!) {
    updateTooltip(name: $name, payload: $payload) {
      ...Tooltip
    }
  }
`);
