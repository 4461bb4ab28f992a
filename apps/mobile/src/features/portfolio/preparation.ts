/** So many milliseconds is what the start has fetched as good as new. */
const FRESH_FOR = 10_000;
let preparedAt = Number.NEGATIVE_INFINITY;

export const notePreparation = () => {
  preparedAt = Date.now();
};

/** Whether the screen need not ask again for what it begins with. */
export const isJustPrepared = () => Date.now() - preparedAt < FRESH_FOR;
