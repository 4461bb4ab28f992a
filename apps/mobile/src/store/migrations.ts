export const MIGRATION_VERSION = 12;

type Slice = Record<string, unknown>;
/** The stored slices. A damaged one is missing. */
export type StoredState = Record<string, Slice | undefined>;
type Migration = (state: StoredState) => StoredState;

/** A migration of one slice. Does nothing if the slice is missing. */
const change =
  (name: string, edit: (slice: Slice) => Slice): Migration =>
  (state) => {
    const slice = state[name];
    return slice ? { ...state, [name]: { ...slice, ...edit(slice) } } : state;
  };

/** By the version that each migration leads to. */
export const persistMigrations: Record<number, Migration> = {
  5: change('tracking', ({ isAppReviewed }) => ({
    appReviewStatus: isAppReviewed === true ? 'reviewed' : null,
  })),
  7: change('settings', ({ returnType }) => ({ portfolioChartType: returnType })),
  8: change('tracking', ({ pushReminderDisabled }) => ({
    pushReminder: { opens: pushReminderDisabled === true ? 2 : 0 },
  })),
  9: change('tracking', ({ opens }) => ({
    pushReminder: {
      sources: { social_push_opt_in: { opens }, portfolio_push_opt_in: { opens } },
    },
  })),
  11: change('tracking', () => ({ dynamicSharing: {} })),
};

/** Runs all migrations from the stored version to the current one. */
export const migrate = (state: StoredState): StoredState => {
  const from = Number(state._persist?.version ?? 0);
  return Object.entries(persistMigrations)
    .filter(([version]) => Number(version) > from)
    .reduce((lifted, [, step]) => step(lifted), state);
};
