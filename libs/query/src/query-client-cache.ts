import {
  type Cache,
  InMemoryCache,
  type InMemoryCacheConfig,
  ObservableQuery,
  type Reference,
  type StoreObject,
} from '@apollo/client';
import { type CacheFilter, compareObjects, type FieldReader } from './cache-filter';
import { getInternals } from './cache-internals';
import { type FieldModifiers, getFieldsToModify } from './field-modifiers';
import { type FragmentDocument, getOwnFragment } from './fragment-document';

/** The ids of the two root objects. */
export const DataIds = { ROOT_QUERY: 'ROOT_QUERY', ROOT_MUTATION: 'ROOT_MUTATION' } as const;

type BroadcastOptions = Pick<Cache.BatchOptions<InMemoryCache>, 'optimistic' | 'onWatchUpdated'>;

interface ModifyOptions {
  fields: FieldModifiers;
  broadcast?: boolean;
  optimistic?: boolean;
}

interface SafeModifyOptions extends ModifyOptions {
  __typename: string;
  keyFields: Readonly<Record<string, unknown>>;
}

interface FindOptions {
  __typename: string;
  filter?: CacheFilter;
}

interface ReadFragmentWhereOptions<Data> {
  fragment: FragmentDocument<Data>;
  fragmentName?: string;
  filter?: CacheFilter;
}

/** Apollo's cache, which can also find objects by their type, and remove the policy of a field. */
export class QueryClientCache extends InMemoryCache {
  /** All ids stored so far, by type. Removed objects are filtered out when the ids are read. */
  private readonly idsByType = new Map<string, Set<string>>();
  private isEmptying = false;

  constructor(config?: InMemoryCacheConfig) {
    super(config);
    // The cache passes a context when it stores an object, and none when it only needs the id.
    const identify = this.policies.identify.bind(this.policies);
    this.policies.identify = (object, context) => {
      const identity = identify(object, context);
      const [id, keys = {}] = identity;
      // Objects whose key is null would all get the same id. Without an id, each is stored in its
      // list.
      if (Object.values(keys).includes(null)) return [undefined];
      if (context) this.collect(id);
      return identity;
    };
  }

  /** Changes one object. Without its key nothing changes, not even the root query. */
  safeModify({ __typename, keyFields, fields, ...options }: SafeModifyOptions) {
    const id = this.identify({ __typename, ...keyFields } as StoreObject);
    return this.modify({ ...options, id, fields: getFieldsToModify(fields) });
  }

  /** Changes fields of the root query. */
  safeQueryModify({ fields, ...options }: ModifyOptions) {
    return this.modify({ ...options, fields: getFieldsToModify(fields) });
  }

  findReferenceWhere({ __typename, filter = {} }: FindOptions) {
    const references = this.getEntityReferences(__typename);
    return references?.find((reference) => this.filterReferences(reference, filter)) ?? null;
  }

  findReferencesWhere({ __typename, filter = {} }: FindOptions) {
    const references = this.getEntityReferences(__typename) ?? [];
    return references.filter((reference) => this.filterReferences(reference, filter));
  }

  /** Reads all matching objects that have every field of the fragment. */
  readFragmentWhere<Data>({ fragment, fragmentName, filter }: ReadFragmentWhereOptions<Data>) {
    const { name, typeCondition } = getOwnFragment(fragment, fragmentName);
    return this.findReferencesWhere({ __typename: typeCondition.name.value, filter })
      .map(({ __ref: id }) =>
        this.readFragment<Data>({ fragment, fragmentName: name.value, id }, true),
      )
      .filter((data) => data !== null);
  }

  /** All cached objects of a type, in the order in which they were first stored. */
  getEntityReferences(typeName: string): Reference[] | undefined {
    const { group, canRead } = getInternals(this).optimisticData;
    // Makes the cache read a result again when an object of this type is added.
    group.depend(collectionEntityIdForType(typeName), 'data');
    const ids = this.idsByType.get(typeName);
    return ids && Array.from(ids, (__ref) => ({ __ref })).filter(canRead);
  }

  filterReferences(reference: Reference, filter: CacheFilter) {
    return typeof filter === 'function'
      ? filter(reference, this.readField)
      : compareObjects(filter, reference, this.readField);
  }

  hasReadTypePolicy(typeName: string, fieldName: string) {
    return Boolean(this.policies.getReadFunction(typeName, fieldName));
  }

  deleteTypePolicy(typeName: string, fieldName: string) {
    delete getInternals(this).policies.getTypePolicy(typeName).fields[fieldName];
  }

  /**
   * Evicts objects also within an optimistic answer. Apollo's cache evicts from its layer only
   * objects that were written to that layer, so an empty write comes first.
   */
  override evict(options: Cache.EvictOptions) {
    const { id = DataIds.ROOT_QUERY } = options;
    const { data } = getInternals(this);
    if (data.has(id)) data.merge(id, {});
    return super.evict(options);
  }

  /**
   * Keeps objects that only an optimistic answer has removed, because they are shown again if the
   * API refuses the change.
   */
  override gc(options?: Parameters<InMemoryCache['gc']>[0]) {
    const { data, optimisticData } = getInternals(this);
    // Only the base layer has a `stump`. Without one, an optimistic answer is being written.
    if (!data.stump) return [];
    return optimisticData === data.stump ? super.gc(options) : data.gc();
  }

  /**
   * Frees memory: removes objects that no query uses, and the cached results of reads, which grow
   * with every hour. This can take so long that the user must not be waiting.
   */
  freeMemory() {
    this.gc();
    this.forgetReads();
  }

  /**
   * Removes only the cached results of reads, which is fast. The queries of open screens are read
   * again at once, so that they don't wait for it later.
   */
  forgetReads() {
    getInternals(this).resetResultCache();
    this.broadcastWatches();
  }

  override restore(content: ReturnType<InMemoryCache['extract']>) {
    super.restore(content);
    Object.keys(content).forEach(this.collect, this);
    return this;
  }

  /**
   * Empties the cache. Queries that may ask the API aren't notified, because they would all fetch
   * again during a sign-out. Queries that only read the cache are notified.
   */
  override reset(options?: Cache.ResetOptions) {
    this.isEmptying = true;
    this.idsByType.clear();
    try {
      return super.reset(options);
    } finally {
      this.isEmptying = false;
    }
  }

  protected override broadcastWatches(options?: BroadcastOptions) {
    super.broadcastWatches(
      this.isEmptying ? { onWatchUpdated: ({ watcher }) => !mayAskApi(watcher) } : options,
    );
  }

  private readonly readField: FieldReader = (fieldName, from) => {
    const store = getInternals(this).optimisticData;
    return this.policies.readField({ fieldName, from: from as Reference }, { store });
  };

  private collect(id = '') {
    const [typeName = '', key] = id.split(':', 2);
    const ids = this.idsByType.get(typeName) ?? new Set();
    // The ids of root objects have no key.
    if (!key || ids.has(id)) return;
    this.idsByType.set(typeName, ids.add(id));
    getInternals(this).data.group.dirty(collectionEntityIdForType(typeName), 'data');
  }
}

const collectionEntityIdForType = (typeName: string) =>
  `CacheExtensionsCollectionEntity:${typeName}`;

const mayAskApi = (watcher: unknown) =>
  watcher instanceof ObservableQuery && watcher.options.fetchPolicy !== 'cache-only';
