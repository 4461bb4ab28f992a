import { GET_HASHTAG_ACTIVITIES } from '@korvane/activities';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { Analytics } from '@korvane/utils';
import { useEffect } from 'react';
import { ActivityTab } from '../../components/post-list/activity-tab';
import { Page } from '../../controls/Page';
import { makeScreen } from '../../navigation/make-screen';
import type { ROUTE } from '../../navigation/route';
import { TEST_IDS } from '../../test-ids';
import { ActivityTabView } from './ActivityTabView';

declare module '../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.HASHTAG]: HashTagParams;
  }
}

/** `hashtag` has no leading #. */
type HashTagParams = { hashtag: string };

/** The posts with a hashtag. */
export const HashTagScreen = makeScreen(
  function HashTag({ hashtag }: HashTagParams) {
    useEffect(() => Analytics.log(Analytics.EVENTS.HASHTAG_VIEWED, { name: hashtag }), [hashtag]);
    const title = `#${hashtag}`;
    return (
      <Page hasNavigation testID={TEST_IDS.SCREENS.HASHTAG_SCREEN}>
        <Typography.Headline numberOfLines={2} headingLevel={1} style={styles.title}>
          {title}
        </Typography.Headline>
        <ActivityTabView
          initialTab={ActivityTab.TRENDING_GLOBAL}
          query={{ query: GET_HASHTAG_ACTIVITIES, variables: { tags: [hashtag] } }}
          routes={[
            {
              key: ActivityTab.TRENDING_GLOBAL,
              label: 'activities:trending_global',
              testID: ActivityTab.TRENDING_GLOBAL,
              hashtag,
            },
            {
              key: ActivityTab.HASHTAG_RECENT,
              label: 'activities:recent',
              testID: ActivityTab.HASHTAG_RECENT,
              hashtag,
            },
          ]}
          testID={TEST_IDS.TABVIEW.HASHTAGS_FEED}
        />
      </Page>
    );
  },
  { safeAreaProps: { skip: true } },
);

const styles = RStyleSheet.create({ title: { marginBottom: 16, marginHorizontal: 16 } });
