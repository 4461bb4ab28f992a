import type { Fields, Realms, Thread, Work } from './realms.ts';

/** Something on its way between the threads. Each gets a copy of its own, if it may have one. */
export interface Parcel {
  open(thread: Thread): unknown;
}

export interface ListParcel extends Parcel {
  parcels: Parcel[];
}

/** What both threads change together. */
export interface SharedParcel extends Parcel {
  content: unknown;
  /** Kept as it is, in place of being copied. */
  isAsIs: boolean;
}

/**
 * Packs values as the library's native code does. A function crosses over only if it is a worklet;
 * from any other one the other thread gets a reference, which it can't call.
 */
export const createParcels = (realms: Realms) => {
  // Labels are all that JavaScript sees of a parcel.
  const labelled = new WeakMap<object, Parcel>();

  const label = (thread: Thread, parcel: Parcel, object: object = realms.make(thread).object()) => {
    labelled.set(Object.assign(object, { __serializableRef: true }), parcel);
    return object;
  };

  const take = <Kind extends Parcel>(value: unknown): Kind => {
    if (value === undefined) return plain(undefined) as Parcel as Kind;
    const parcel = value && labelled.get(value as object);
    if (parcel) return parcel as Kind;
    throw new Error(`This can't go to another thread unpacked: ${String(value).slice(0, 200)}`);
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

  /** Lives on one thread; the others reach it through the library. */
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
