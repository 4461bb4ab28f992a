/** Every navigator (`stack`) and every screen, by the name under which it is registered. */
export const ROUTE = {
  MAIN: {
    DASHBOARD: { DASHBOARD: 'DASHBOARD' },
  },
  AUTH: { LOGIN: 'LOGIN' },
} as const;
