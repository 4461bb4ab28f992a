import type { Clock } from './clock.ts';

/** A map from secrets to items, only kept in memory and for a limited time. */
export interface Expiring<Item> {
  delete(secret: string): void;
  find(isWanted: (item: Item) => boolean): Item | undefined;
  get(secret: string): Item | undefined;
  set(secret: string, item: Item): void;
}

export function createExpiring<Item>(clock: Clock, lifeMs: number): Expiring<Item> {
  const kept = new Map<string, { expires: number; item: Item }>();
  const alive = () => {
    const now = clock.now().getTime();
    for (const [secret, { expires }] of kept) {
      if (expires <= now) {
        kept.delete(secret);
      }
    }
    return kept;
  };
  return {
    delete: (secret) => void kept.delete(secret),
    find: (isWanted) => [...alive().values()].find(({ item }) => isWanted(item))?.item,
    get: (secret) => alive().get(secret)?.item,
    set: (secret, item) =>
      void alive().set(secret, { expires: clock.now().getTime() + lifeMs, item }),
  };
}
