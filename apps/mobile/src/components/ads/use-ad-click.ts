import { useUserId } from '@korvane/auth';
import { Analytics } from '@korvane/utils';
import { UserAnalytic, useCreateEvent } from '../../hooks/use-create-event';
import { adSession } from './ad-trackers';

type Options = {
  /** The code of the post. */
  code: string;
  /** The ID of the author's profile. */
  id?: number;
  username?: string | null;
  campaignName: string;
  location: string;
  afterPress?: () => void;
};

/** Records a press on a sponsored post, then calls `afterPress`. */
export const useAdClick = ({ code, id, username, campaignName, location, afterPress }: Options) => {
  const userId = useUserId();
  const createEvent = useCreateEvent();
  return () => {
    createEvent({
      event_name: UserAnalytic.AD_CLICKED,
      user_id: userId,
      data: { owner_id: id, activity_code: code, session: adSession.get() },
    });
    Analytics.log(Analytics.EVENTS.AD_CLICKED, {
      username,
      campaign_name: campaignName,
      ad_location: location,
    });
    afterPress?.();
  };
};
