import { ApolloLink, type InMemoryCache } from '@apollo/client';
import type { FieldMergeFunctionOptions } from '@apollo/client/cache';
import { isNotNullish } from '@korvane/utils';
import type { FieldNode } from 'graphql';
import { type Observable, of, switchMap } from 'rxjs';
import { getAnswerName, getObjectFields, type ObjectFields } from './object-fields';

type Content = Record<string, unknown>;

declare module '@apollo/client' {
  interface DefaultContext {
    /** Set if a list may begin with this page, whose offset is the API's own then. */
    isListStart?: boolean;
  }
}

/** A server that ignores offsets would send the same page again and again. */
const MAX_EMPTY_PAGES = 10;

/**
 * Removes null from lists of objects, because the API writes null for entries that no longer exist.
 * Lists of texts and numbers and those in free JSON stay as they are.
 *
 * The API's offsets count these entries too, and those of the application don't. So the link
 * remembers where they were, and corrects the offset of the next page. A page without any other
 * entry would look like the end of the list, so the link requests the next page instead.
 */
export const createHoleRemoval = () => {
  /** The places of removed entries in the API's lists, by the cache's name of the list. */
  const removed = new Map<string, readonly number[]>();

  return new ApolloLink((operation, forward) => {
    const { client, query, variables } = operation;
    const fields = getObjectFields(query);
    const paged = [...fields.values()].find(({ field }) => isPaged(field))?.field;
    const list = paged ? getCacheName(paged, variables, client.cache as InMemoryCache) : '';

    // The entries that an earlier visit has removed are before this page.
    if (operation.getContext().isListStart) removed.delete(list);

    const ask = (offset?: number, emptyPages = 0): Observable<ApolloLink.Result> => {
      const changed = { variables: { value: { ...variables, offset } } };
      const isSame = offset === variables.offset;
      return forward(isSame ? operation : Object.create(operation, changed)).pipe(
        switchMap((answer) => {
          const data: Content = answer.data ?? {};
          const holes = findHoles(data, fields);
          if (paged) {
            const name = getAnswerName(paged);
            const start = offset ?? 0;
            const places = holes[name] ?? [];
            const before = removed.get(list)?.filter((place) => place < start) ?? [];
            const known = [...before, ...places.map((place) => start + place)];
            if (known.length > 0) removed.set(list, known);
            else removed.delete(list);
            const { length } = getEntries(data[name]);
            const isEmptyPage = length > 0 && places.length === length && !answer.errors;
            if (isEmptyPage && emptyPages < MAX_EMPTY_PAGES)
              return ask(start + length, emptyPages + 1);
          }
          removeHoles(data, fields);
          if (Object.keys(holes).length === 0) return of(answer);
          return of({ ...answer, extensions: { ...answer.extensions, holes } });
        }),
      );
    };
    return ask(toApiOffset(variables.offset, removed.get(list)));
  });
};

/** For the cache rule of a root field: how many entries its list in this answer has lost. */
export const countHoles = ({ extensions, field }: FieldMergeFunctionOptions) => {
  const holes = extensions?.holes as ReturnType<typeof findHoles> | undefined;
  return (field && holes?.[getAnswerName(field)]?.length) ?? 0;
};

/** The entries of a list, or of an object with one page of it. */
export const getEntries = (content: unknown): readonly unknown[] => {
  const entries = Array.isArray(content) ? content : (content as Content | null)?.results;
  return Array.isArray(entries) ? entries : [];
};

const isPaged = ({ arguments: given }: FieldNode) =>
  given?.some(({ value }) => value.kind === 'Variable' && value.name.value === 'offset');

const getCacheName = (field: FieldNode, variables: Content, { policies }: InMemoryCache) =>
  policies.getStoreFieldName({ typename: 'Query', fieldName: field.name.value, field, variables });

const toApiOffset = (offset?: number, holes: readonly number[] = []) =>
  offset && holes.reduce((end, place) => (place <= end ? end + 1 : end), offset);

/** The places of the holes in each list of the answer that has any. */
const findHoles = (data: Content, fields: ObjectFields): Record<string, number[]> =>
  Object.fromEntries(
    [...fields.keys()].flatMap((name) => {
      const entries = getEntries(data[name]);
      if (!entries.includes(null)) return [];
      return [[name, entries.flatMap((entry, place) => (entry === null ? place : []))]];
    }),
  );

/** Changes the answer itself, because a copy of a long one would take time. */
const removeHoles = (content: Content, fields: ObjectFields) => {
  for (const [name, { inner }] of fields) {
    const value = content[name];
    const isList = Array.isArray(value);
    if (isList && value.includes(null)) content[name] = value.filter(isNotNullish);
    if (!value || inner.size === 0) continue;
    for (const one of isList ? value : [value]) if (one) removeHoles(one, inner);
  }
};
