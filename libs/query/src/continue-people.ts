import { type ApolloCache, ApolloLink, type OperationVariables } from '@apollo/client';
import { type Observable, of, switchMap } from 'rxjs';
import { getObjectFields } from './object-fields';
import { QueryOperation } from './query-operation';

// biome-ignore lint/suspicious/noExplicitAny: only the caller knows which fields its people have.
type Person = any;
/** Some lists contain people, others objects that have one. */
type Row = Person & { profile?: Person };
type Answer = Record<string, { count: number; results: readonly Row[] | null } | null>;

/**
 * For each list of people, by the API's name: whether the API still lists a person. The signed-in
 * member may have unfollowed them since they were loaded.
 */
export type PeopleLists = Record<
  string,
  (variables: OperationVariables, cache: ApolloCache) => (person: Person) => boolean
>;

/**
 * Corrects the offset of the next page of people. Somebody whom the member has unfollowed stays on
 * the screen, so that they can be followed again, but the API doesn't count them any more. The
 * answer then loses everybody who is shown already, and its count includes all who are shown.
 */
export const continuePeople = (lists: PeopleLists = {}) =>
  new ApolloLink((operation, forward) => {
    const { client, query, variables } = operation;
    const fields = [...getObjectFields(query)];
    const [name = '', list] = fields.find(([, { field }]) => field.name.value in lists) ?? [];
    const createFilter = list && lists[list.field.name.value];
    const isNextPage = variables.operation === QueryOperation.FETCH_MORE;
    if (!createFilter || !isNextPage) return forward(operation);

    const options = { query, variables, returnPartialData: true };
    const readPeople = () =>
      (client.cache.readQuery<Answer>(options, true)?.[name]?.results ?? []).map(getPerson);

    const ask = (start?: number): Observable<ApolloLink.Result> => {
      const shown = readPeople();
      const ids = new Set(shown.map(({ id }) => id));
      const offset = start ?? shown.filter(createFilter(variables, client.cache)).length;
      const changed = { variables: { value: { ...variables, offset } } };
      return forward(Object.create(operation, changed)).pipe(
        switchMap((answer) => {
          const page = (answer.data as Answer | null | undefined)?.[name];
          if (!page?.results) return of(answer);
          // The list was loaded again from its start, so this page would leave a gap.
          if (readPeople().length < shown.length) return ask();
          const end = offset + page.results.length;
          const left = page.results.length > 0 ? Math.max(0, page.count - end) : 0;
          const results = page.results.filter((row) => !ids.has(getPerson(row).id));
          // A list that doesn't grow would request no more pages.
          if (results.length === 0 && left > 0) return ask(end);
          const count = shown.length + results.length + left;
          return of({ ...answer, data: { ...answer.data, [name]: { ...page, count, results } } });
        }),
      );
    };
    return ask();
  });

const getPerson = (row: Row): Person => row.profile ?? row;
