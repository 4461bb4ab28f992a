interface Comment {
  id: number;
  parent?: number | null;
}

export type WithChildren<Item> = Item & { children: WithChildren<Item>[] };

/**
 * Groups a flat list into threads: each comment on the post itself with all its direct and indirect
 * replies.
 */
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
