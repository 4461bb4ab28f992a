import type { ActivityFragment } from '@korvane/activities';
import { getProfileSmallAvatar } from '@korvane/thumbnails';
import type { ComponentProps } from 'react';
import { AdHeader } from '../../components/ads/AdHeader';
import { useAdCampaign } from '../../components/ads/use-ad-campaign';

type Props = Pick<ComponentProps<typeof AdHeader>, 'style'> & { activity: ActivityFragment };

export const AdPageHeader = ({ activity, style }: Props) => (
  <AdHeader
    isTitle
    avatar={getProfileSmallAvatar(activity.profile?.thumbnail)}
    name={useAdCampaign(activity.id)?.advertiser_name ?? ''}
    style={style}
  />
);
