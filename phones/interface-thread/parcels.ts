import type { Fields, Realms, Thread, Work } from './realms.ts';

/** A value that is sent from one thread to another. */
export interface Parcel {
  /** Creates the thread's own copy of the value, or a reference if it can't be copied. */
  open(thread: Thread): unknown;
}

export interface ListParcel extends Parcel {
  parcels: Parcel[];
}

/** A value that both threads can change. */
export interface SharedParcel extends Parcel {
  content: unknown;
  /** The value itself is stored, not a copy. */
  isAsIs: boolean;
}

/**
 * Packs values like the native code of the Worklets library. Only worklets are copied to the other
 * thread. For any other function, that thread receives a reference, which it can't call.
 */
export const createParcels = (realms: Realms) => {
  // JavaScript receives an empty object as a label for each parcel, not the parcel itself.
  const labelled = new WeakMap<object, Parcel>();

  const label = (thread: Thread, parcel: Parcel, object: object = realms.make(thread).object()) => {
    labelled.set(Object.assign(object, { __serializableRef: true }), parcel);
    return object;
  };

  const take = <Kind extends Parcel>(value: unknown): Kind => {
    if (value === undefined) return plain(undefined) as Parcel as Kind;
    const parcel = value && labelled.get(value as object);
    if (parcel) return parcel as Kind;
    throw new Error(`This value wasn't packed for another thread: ${String(value).slice(0, 200)}`);
  };

  const plain = (value: unknown): Parcel => ({ open: () => value });

  const list = (labels: Iterable<unknown>): ListParcel => {
    const parcels = Array.from(labels, (value) => take(value));
    return {
      parcels,
      open(thread) {
        const array = realms.make(thread).array();
        for (const parcel of parcels) array.push(parcel.open(thread));
        return array;
      },
    };
  };

  const record = (fields: object) => {
    const parcels = Object.entries(fields).map(([name, value]) => [name, take(value)] as const);
    return {
      open(thread: Thread): Fields {
        const object = realms.make(thread).object();
        for (const [name, parcel] of parcels) object[name] = parcel.open(thread);
        return object;
      },
    };
  };

  const worklet = (fields: object): Parcel => {
    const parcel = record(fields);
    return {
      open: (thread) => realms.unpack(thread, '__valueUnpacker', parcel.open(thread), 'Worklet'),
    };
  };

  const reference = (home: Thread, work: Work, name = work.name): Parcel => {
    const parcel: Parcel = {
      open: (thread) =>
        thread === home
          ? work
          : label(
              thread,
              parcel,
              realms.unpack(thread, '__remoteFunctionUnpacker', name || undefined) as object,
            ),
    };
    return parcel;
  };

  const synchronized = (content: unknown, isAsIs: boolean): SharedParcel => {
    const parcel: SharedParcel = {
      content,
      isAsIs,
      open: (thread) =>
        realms.unpack(thread, '__synchronizableUnpacker', label(thread, parcel), isAsIs),
    };
    return parcel;
  };

  /** A value that stays on one thread. Other threads access it through the library. */
  const hosted = (home: Thread, first: Parcel, hostTools: Parcel, guestTools: Parcel): Parcel => {
    let original: { value: unknown } | undefined;
    const parcel: Parcel = {
      open(thread) {
        if (thread !== home) {
          const tools = guestTools.open(thread);
          const here = label(thread, parcel);
          return realms.unpack(thread, '__shareableGuestUnpacker', home, here, tools);
        }
        original ??= {
          value: realms.unpack(
            home,
            '__shareableHostUnpacker',
            first.open(home),
            hostTools.open(home),
          ),
        };
        return original.value;
      },
    };
    return parcel;
  };

  return {
    hosted,
    label,
    list,
    plain,
    record,
    reference,
    synchronized,
    take,
    worklet,
  };
};

export type Parcels = ReturnType<typeof createParcels>;
