import { clearNullishFields, isNullish } from '../nullish';

/** The user for whom the service decides which features are on. */
export interface FlagContext {
  userId?: string;
  properties: Record<string, string>;
}

export interface FlagUser {
  id?: number | string | null;
  /** When the account was created. */
  created?: string | null;
  country?: { code?: string | null } | null;
}

interface ContextOptions {
  user?: FlagUser | null;
  appVersion?: string;
  /** How often the application was opened. */
  sessionCount?: number;
}

const toSeconds = (time: string) => String(Math.floor(Date.parse(time) / 1000));

export const getUnleashContext = ({
  user,
  appVersion,
  sessionCount,
}: ContextOptions): FlagContext => {
  if (!user) return { properties: clearNullishFields({ userRegisteredTime: '-1', appVersion }) };
  const userId = isNullish(user.id) ? undefined : String(user.id);
  return {
    userId,
    properties: clearNullishFields({
      userRegisteredTime: user.created ? toSeconds(user.created) : undefined,
      userId,
      country: user.country?.code,
      appVersion,
      sessionCount: sessionCount ? String(sessionCount) : undefined,
    }),
  };
};
