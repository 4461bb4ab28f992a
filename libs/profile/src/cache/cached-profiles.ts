import {
  type ApolloCache,
  type CacheFilter,
  type FieldReader,
  gql,
  type QueryClientCache,
} from '@korvane/query';

interface Search {
  cache: ApolloCache;
  filter: CacheFilter;
}

type Fields = readonly string[];
type Changes = Parameters<QueryClientCache['safeModify']>[0]['fields'];
type Found = Record<string, unknown> & { id?: number };

/** Parsed fragments by their fields, because parsing takes longer than reading. */
const fragments = new Map<string, ReturnType<typeof gql>>();

export const getProfileFragment = (fields: Fields) => {
  const selection = fields.join(' ');
  // The parser warns about two fragments with the same name.
  const text = `fragment CachedProfile${fragments.size} on Profile { ${selection} }`;
  const fragment = fragments.get(selection) ?? gql(text);
  fragments.set(selection, fragment);
  return fragment;
};

/** The id of the first cached profile that matches the filter. */
export const getProfileIdFromReferenceWhere = ({
  cache,
  filter,
  readField,
}: Search & { readField: FieldReader }) => {
  const found = (cache as QueryClientCache).findReferenceWhere({ __typename: 'Profile', filter });
  return found ? (readField('id', found) as number) : undefined;
};

/**
 * The given fields of the first cached profile that matches the filter, or null if one is missing.
 */
export const getProfileWhere = ({ cache, fields, filter }: Search & { fields: Fields }) =>
  (cache as QueryClientCache).readFragmentWhere<Found>({
    fragment: getProfileFragment(fields),
    filter,
  })[0] ?? null;

export const getProfileByUsername = ({
  username,
  ...search
}: {
  cache: ApolloCache;
  fields: Fields;
  username: string;
}) => getProfileWhere({ ...search, filter: { username } });

export const getProfileById = ({
  cache,
  fields,
  id,
}: {
  cache: ApolloCache;
  fields: Fields;
  id: number;
}): Found | null =>
  cache.readFragment<Found>({
    fragment: getProfileFragment(fields),
    id: cache.identify({ __typename: 'Profile', id }),
  });

interface Modification {
  cache: ApolloCache;
  fields: Changes;
}

/** Changes a cached profile. Does nothing when the profile isn't cached. */
export const safeModifyProfile = ({
  cache,
  fields,
  id,
}: Modification & { id: number | null | undefined }) => {
  if (id == null) return;
  (cache as QueryClientCache).safeModify({ __typename: 'Profile', keyFields: { id }, fields });
};

export const safeModifyProfileByUsername = ({
  cache,
  fields,
  username,
}: Modification & { username: string }) =>
  safeModifyProfile({
    cache,
    fields,
    id: getProfileByUsername({ cache, username, fields: ['id'] })?.id,
  });
