/*
 * Stores which tour steps a member has seen, and finds them again by name or by filter. The list
 * belongs to the account, and creating an entry puts it at the end in place of any earlier one
 * with the same name. Changes to the list run inside `store.change`.
 */
import type { Tooltip } from '../accounts/account.ts';
import { fail } from '../api/errors.ts';
import { isTooLong, refuse } from '../api/input.ts';
import { type Page, pageOf } from '../api/page.ts';
import type { SignedIn, Subject } from '../api/subject.ts';

interface Filter extends Page {
  category?: string | null;
  category__in?: string[] | null;
  name?: string | null;
  name__in?: string[] | null;
  viewed?: boolean | null;
}

const LONGEST_NAME = 100;
const MOST_TOOLTIPS = 1000;

/** The steps of feature tours that a member has seen. */
export const tooltips: Subject = {
  signedIn: {
    createTooltip(
      { payload }: { payload: Omit<Tooltip, 'viewed'> & { viewed?: boolean } },
      context,
    ) {
      const { account, store } = context;
      const { category, name, viewed } = payload;
      refuse({
        category: isTooLong(category, LONGEST_NAME),
        name: isTooLong(name, LONGEST_NAME),
      });
      const tooltip = { category, name, viewed: viewed ?? false };
      store.change(() => {
        // The name alone identifies an entry, so storing it again replaces the old one even if the
        // category differs.
        const others = account.tooltips.filter((other) => other.name !== name);
        // The cut removes the oldest entries: with 1001 of them, the first is dropped.
        account.tooltips = [...others, tooltip].slice(-MOST_TOOLTIPS);
      });
      return tooltip;
    },
    getTooltip: ({ name }: { name: string }, { account }) =>
      account.tooltips.find((tooltip) => tooltip.name === name),
    getTooltips(filter: Filter, { account }) {
      // All three conditions must hold. An omitted `viewed` is compared with itself and so matches
      // either value.
      const found = account.tooltips.filter(
        ({ category, name, viewed }) =>
          fits(category, filter.category, filter.category__in) &&
          fits(name, filter.name, filter.name__in) &&
          viewed === (filter.viewed ?? viewed),
      );
      return { count: found.length, results: pageOf(found, filter) };
    },
    updateTooltip(
      { name, payload }: { name: string; payload: { viewed?: boolean | null } },
      { account, store }: SignedIn,
    ) {
      const tooltip = account.tooltips.find((other) => other.name === name);
      if (!tooltip) {
        return fail(404, `There is no tooltip ${name}.`);
      }
      store.change(() => {
        // A null or missing `viewed` keeps the stored value.
        tooltip.viewed = payload.viewed ?? tooltip.viewed;
      });
      return tooltip;
    },
  },
};

/** An empty text and an empty list match everything. */
function fits(text: string, wanted?: string | null, choice?: string[] | null): boolean {
  // If both are given, both must fit: `a` as the wanted text with only `b` in the list finds
  // nothing.
  return (!wanted || text === wanted) && (!choice?.length || choice.includes(text));
}
