// What screens to come will be told. Each entry moves beside its screen once that stands.
declare module '../navigation/route-params' {
  interface RouteParams {
    POST_DETAILS: { code: string };
    REACTIONS: { activity: string; comment?: string };
    THREAD: { code: string; parent: number; highlighted: number };
    USER_PROFILE: { username: string };
    PROFILE_LIST: { profileId: string };
    HASHTAG: { hashtag: string };
    CREATE_POST: { activity?: object };
  }
}

export type {};
