import { ProfileType } from './vocabulary';

/** A person's names, as the API or a form spells them. */
export interface Named {
  first_name?: string | null;
  firstName?: string | null;
  last_name?: string | null;
  lastName?: string | null;
  username?: string | null;
}

const ELLIPSIS = '...';

const getParts = (named: Named) => {
  const last = named.last_name || named.lastName || '';
  // Older forms required a last name, and users typed a dot.
  return { first: named.first_name || named.firstName || '', last: last === '.' ? '' : last };
};

export const getFullName = (named: Named): string => {
  const { first, last } = getParts(named);
  return [first, last].filter(Boolean).join(' ') || named.username || '';
};

interface ShortName {
  profile?: Named;
  /** Longer first names are cut. */
  length?: number;
}

/** The first name and the initial of the last name. */
export const getShortFullName = ({ profile = {}, length = 40 }: ShortName): string => {
  const { first, last } = getParts(profile);
  if (!first && !last) return profile.username || '';
  const short = first.length > length ? first.slice(0, length - ELLIPSIS.length) + ELLIPSIS : first;
  return [short, last && `${last[0]}.`].filter(Boolean).join(' ');
};

export const getProfileType = (isPublic: boolean | null | undefined): ProfileType =>
  isPublic ? ProfileType.PUBLIC : ProfileType.PRIVATE;
