const PARTS = ['account', 'blocked', 'blocker', 'followee', 'follower', 'owner', 'visited'];

/** The ids of the accounts to which an item of a list belongs. It is deleted with them. */
export function accountsOf(item: object): unknown[] {
  return Object.entries(item).flatMap(([name, id]) =>
    PARTS.includes(name) && typeof id === 'string' ? [id] : [],
  );
}
