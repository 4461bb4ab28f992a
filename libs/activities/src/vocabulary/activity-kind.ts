import {
  ActivityAccess,
  ActivitySource,
  CustomActivityType,
  SystemActivityType,
} from '@korvane/gql';
import { includes } from '@korvane/utils';

const TRADES = [SystemActivityType.BUY_TRANSACTION, SystemActivityType.SELL_TRANSACTION];

interface Access {
  accessType?: string | null;
  source?: string | null;
  activityType?: string | null;
  isPublicProfile?: boolean | null;
}

/** Posts about a watchlist are as public as the profile. */
export const isPublicBase = ({ accessType, source, activityType, isPublicProfile }: Access) =>
  source !== ActivitySource.SYSTEM || includes<string, unknown>(TRADES, activityType)
    ? accessType === ActivityAccess.PUBLIC
    : Boolean(isPublicProfile);

interface Activity {
  access_type?: string | null;
  source?: string | null;
  activity_type?: string | null;
  profile?: { is_public?: boolean | null } | null;
}

export const isPublic = (activity: Activity | null | undefined) =>
  Boolean(activity) &&
  isPublicBase({
    accessType: activity?.access_type,
    source: activity?.source,
    activityType: activity?.activity_type,
    isPublicProfile: activity?.profile?.is_public,
  });

export const isRepost = (activity: Pick<Activity, 'activity_type'> | null | undefined) =>
  activity?.activity_type === CustomActivityType.SHARED;

export const isWithPoll = (activityType: string | null | undefined) =>
  activityType === CustomActivityType.INVESTMENT_DECISION;

export const isActivityAnAdCampaign = (
  activity: Pick<Activity, 'activity_type'> | null | undefined,
) => activity?.activity_type === CustomActivityType.AD;
