const PARTS = ['account', 'blocked', 'blocker', 'followee', 'follower', 'owner', 'visited'];

/** The accounts without which an item of a list has no sense, by their ids. */
export function accountsOf(item: object): unknown[] {
  return Object.entries(item).flatMap(([name, id]) =>
    PARTS.includes(name) && typeof id === 'string' ? [id] : [],
  );
}
