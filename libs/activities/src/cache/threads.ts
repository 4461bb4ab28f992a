interface Comment {
  id: number;
  parent?: number | null;
}

export type WithChildren<Item> = Item & { children: WithChildren<Item>[] };

/** A flat list as threads: each comment on the post itself with all that followed from it. */
export const getCommentsWithChildren = <Item extends Comment>(
  comments: readonly (Item | null | undefined)[],
): WithChildren<Item>[] => {
  const threads: WithChildren<Item>[] = [];
  const threadOf = new Map<number, WithChildren<Item>>();
  for (const comment of comments) {
    if (!comment) continue;
    const entry: WithChildren<Item> = { ...comment, children: [] };
    const { id, parent } = comment;
    const thread = typeof parent === 'number' ? threadOf.get(parent) : entry;
    if (!thread) continue;
    if (thread === entry) threads.push(entry);
    else thread.children.push(entry);
    threadOf.set(id, thread);
  }
  return threads;
};
