import type { GetUserQuery } from './generated';

type Me = NonNullable<GetUserQuery['me']>;

/** The signed-in user as the API describes them. The currency is kept with the settings. */
export type User = Omit<Me, 'currency' | 'settings'> & {
  settings: Record<string, unknown> | null;
};
