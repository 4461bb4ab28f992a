import { GET_PINNED_ACTIVITY, useActivityVisit } from '@korvane/activities';
import { useQuery } from '@korvane/query';
import { useUserFeedLanguagesSelector } from '@korvane/settings';
import { createDynamicStyles } from '@korvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useRefetchFromBackground } from '../../../hooks/use-refetch-from-background';
import { useRefetchWhenReopened } from '../../../hooks/use-refetch-when-reopened';
import { TEST_IDS } from '../../../test-ids';
import { LaterPost } from './LaterPost';
import { PinLabel } from './PinLabel';

type Props = { username: string; isReCollapseNeed: boolean };

const usePinnedActivityQuery = (variables: { profile: string; languages: string[] }) => {
  const { data, error, queryStatus, refetch } = useQuery(GET_PINNED_ACTIVITY, {
    fetchPolicy: 'cache-and-network',
    skip: !variables.profile,
    variables,
  });
  return {
    activity: data?.pinned ?? undefined,
    error,
    initialLoading: queryStatus.initialLoading,
    refetch,
  };
};

/** The post that a member has pinned to the top of the profile. */
export const PinnedPost = ({ username, isReCollapseNeed }: Props) => {
  const styles = useStyles();
  const languages = useUserFeedLanguagesSelector();
  const { activity, error, initialLoading, refetch } = usePinnedActivityQuery({
    profile: username,
    languages,
  });
  useRefetchFromBackground(refetch);
  useRefetchWhenReopened(useIsFocused(), refetch);

  const visit = useActivityVisit();
  const reportVisit = useEffectEvent(() => {
    if (activity) visit(activity);
  });
  const code = activity?.code;
  useEffect(() => {
    if (code) reportVisit();
  }, [code]);

  if (!activity?.code || error || initialLoading) return null;
  return (
    <View style={styles.frame} testID={TEST_IDS.POST.PINNED_ITEM}>
      <PinLabel style={styles.label} />
      <View style={styles.post}>
        <LaterPost isReCollapseNeed={isReCollapseNeed} item={activity} />
      </View>
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  frame: { marginBottom: 16, padding: 2, backgroundColor: palette.linkActive },
  label: { paddingVertical: 6, paddingHorizontal: 14 },
  post: { paddingTop: 10, backgroundColor: palette.backgroundBody },
}));
