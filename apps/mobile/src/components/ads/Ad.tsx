import { getProfileSmallAvatar } from '@korvane/thumbnails';
import { Pressable, RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { tryToOpenWebAppUrlInsideTheApp } from '../../links/open-link';
import { TEST_IDS } from '../../test-ids';
import { Attachment } from '../post-card/Attachment';
import { PostFooter } from '../post-card/PostFooter';
import type { PostRecord } from '../post-card/post-types';
import { DeltaContainer } from '../rich-text/DeltaContainer';
import { AdFooter } from './AdFooter';
import { AdHeader } from './AdHeader';
import { useAdCampaign } from './use-ad-campaign';
import { useAdClick } from './use-ad-click';

type Props = {
  activity: PostRecord;
  /** Whether this is the page of the post, whose header already shows the advertiser. */
  isDetails?: boolean;
  hashtag?: string;
  isReCollapseNeed?: boolean;
  search?: string;
};

/** A sponsored post. A press opens the link of the advertiser. */
export const Ad = ({ activity, isDetails = false, hashtag, isReCollapseNeed, search }: Props) => {
  const { code, id, media, profile } = activity;
  const campaign = useAdCampaign(id);
  const picture = media?.[0];
  const press = useAdClick({
    code,
    id: profile?.id,
    username: profile?.username,
    campaignName: campaign?.campaign_name ?? '',
    location: 'feed',
    afterPress: () => {
      if (campaign?.target_link) tryToOpenWebAppUrlInsideTheApp(campaign.target_link);
    },
  });
  return (
    <View>
      {!isDetails && (
        <AdHeader
          avatar={getProfileSmallAvatar(profile?.thumbnail)}
          name={campaign?.advertiser_name ?? ''}
          style={styles.header}
        />
      )}
      {/* Keyboards and screen readers use the button inside instead. */}
      <Pressable accessible={false} onPress={press} tabIndex={-1} testID={TEST_IDS.AD.BUTTON}>
        <DeltaContainer
          activity={activity}
          hashtag={hashtag}
          isDetails={isDetails}
          isReCollapseNeed={isReCollapseNeed}
          search={search}
        />
        {picture && <Attachment disabled item={picture} style={styles.picture} />}
        <AdFooter
          description={campaign?.link_description ?? ''}
          domain={campaign?.link_preview ?? ''}
          isAlone={!picture}
          onPress={press}
        />
      </Pressable>
      <PostFooter activity={activity} isDetails={isDetails} />
    </View>
  );
};

const styles = RStyleSheet.create({
  header: { marginBottom: 8 },
  picture: { marginTop: 10, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
});
