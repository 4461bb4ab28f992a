import type { GetUserQuery } from './generated';

type Me = NonNullable<GetUserQuery['me']>;

/** The signed-in person as the API describes them; their currency is one of the settings. */
export type User = Omit<Me, 'currency' | 'settings'> & {
  settings: Record<string, unknown> | null;
};
