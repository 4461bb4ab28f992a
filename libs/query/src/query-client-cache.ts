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

/**
 * Every object that the API sent, kept once. Beyond what the platform's cache can do, it finds
 * objects by their type and lets a field's policy go again.
 */
export class QueryClientCache extends InMemoryCache {
  /** The ids ever stored, by type; whether an object is still there is asked when it is read. */
  private readonly idsByType = new Map<string, Set<string>>();
  private isEmptying = false;

  constructor(config?: InMemoryCacheConfig) {
    super(config);
    // What is written is identified with a context, what is merely asked about without one.
    const identify = this.policies.identify.bind(this.policies);
    this.policies.identify = (object, context) => {
      const identity = identify(object, context);
      const [id, keys = {}] = identity;
      // Objects without a value in their key would all be one; each stays in the list that brought it.
      if (Object.values(keys).includes(null)) return [undefined];
      if (context) this.collect(id);
      return identity;
    };
  }

  /** Changes one object. What can't be identified is left alone, and so is the root query. */
  safeModify({ __typename, keyFields, fields, ...options }: SafeModifyOptions) {
    const id = this.identify({ __typename, ...keyFields } as StoreObject);
    return this.modify({ ...options, id, fields: getFieldsToModify(fields) });
  }

  /** Changes what is cached of the root query's fields. */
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

  /** The matching objects as the fragment shows them, without those that lack one of its fields. */
  readFragmentWhere<Data>({ fragment, fragmentName, filter }: ReadFragmentWhereOptions<Data>) {
    const { name, typeCondition } = getOwnFragment(fragment, fragmentName);
    return this.findReferencesWhere({ __typename: typeCondition.name.value, filter })
      .map(({ __ref: id }) =>
        this.readFragment<Data>({ fragment, fragmentName: name.value, id }, true),
      )
      .filter((data) => data !== null);
  }

  /** All cached objects of a type, in the order in which they first came. */
  getEntityReferences(typeName: string): Reference[] | undefined {
    const { group, canRead } = getInternals(this).optimisticData;
    // A result that was read from the collection is read again when the collection grows.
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

  /** Evicts from the layer of an optimistic answer too, where the platform sees only what is new. */
  override evict(options: Cache.EvictOptions) {
    const { id = DataIds.ROOT_QUERY } = options;
    const { data } = getInternals(this);
    if (data.has(id)) data.merge(id, {});
    return super.evict(options);
  }

  /**
   * Goes by what has been answered alone: what an expected answer hides is shown again should it be
   * refused.
   */
  override gc(options?: Parameters<InMemoryCache['gc']>[0]) {
    const { data, optimisticData } = getInternals(this);
    // Only the answered data have it; those of an expected answer lie on top.
    if (!data.stump) return [];
    return optimisticData === data.stump ? super.gc(options) : data.gc();
  }

  /**
   * Forgets the objects that no query holds any more, and what was put together from the others, which
   * becomes more with every hour. What is on a page is read again at once, so that nobody waits for it
   * later.
   */
  forgetReads() {
    this.gc({ resetResultCache: true });
    this.broadcastWatches();
  }

  override restore(content: ReturnType<InMemoryCache['extract']>) {
    super.restore(content);
    Object.keys(content).forEach(this.collect, this);
    return this;
  }

  /**
   * Empties the cache. Queries that may ask the API aren't told, or they would all ask again in the
   * middle of a sign-out; what only reads the cache finds it empty at once.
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
    // The root objects are of no type and have no key.
    if (!key || ids.has(id)) return;
    this.idsByType.set(typeName, ids.add(id));
    getInternals(this).data.group.dirty(collectionEntityIdForType(typeName), 'data');
  }
}

const collectionEntityIdForType = (typeName: string) =>
  `CacheExtensionsCollectionEntity:${typeName}`;

const mayAskApi = (watcher: unknown) =>
  watcher instanceof ObservableQuery && watcher.options.fetchPolicy !== 'cache-only';
