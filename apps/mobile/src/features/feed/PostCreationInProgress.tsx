import { ActivityFilterType, addActivityToFeed } from '@korvane/activities';
import { CustomActivityType } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { ProgressBar, RStyleSheet, Typography } from '@korvane/ui-kit';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { OutlineBadge } from '../../components/composer/OutlineBadge';
import { ActivitySkeleton } from '../../components/post-list/ActivitySkeleton';
import { Skeleton } from '../../controls/Skeleton';
import { useAnnouncedOnPhones } from '../../controls/use-announced';
import { runListLinearLayoutAnimation } from '../../navigation/layout-animations';
import { clearProgressCreationState } from '../../store/helpers-slice';
import { useProgressPostCreationState } from '../../store/selectors/helpers';
import { services } from '../../store/services';

const DONE = 100;
const STEP_MS = 1000;

/** Posts of these kinds show no badge. */
const PLAIN_TYPES: readonly string[] = [
  CustomActivityType.GENERAL_QUESTION,
  CustomActivityType.SHARED,
  CustomActivityType.AD,
];

type Props = {
  /** Scrolls the list below to its start. */
  scrollToTop: () => void;
};

/** Shows the progress of a post that is being sent, above the list in which it will appear. */
export const PostCreationInProgress = (props: Props) =>
  useProgressPostCreationState().progress > 0 && <Progress {...props} />;

const Progress = ({ scrollToTop }: Props) => {
  const { t } = useTranslation();
  const client = useQueryClient();
  const { progress, activity_type, code } = useProgressPostCreationState();
  const title = t('activities:created_post_status');
  useAnnouncedOnPhones(title);

  const show = useEffectEvent(scrollToTop);
  const finish = useEffectEvent(() => {
    runListLinearLayoutAnimation();
    addActivityToFeed(client, code, ActivityFilterType.RECENT);
    services.store.dispatch(clearProgressCreationState());
  });
  useEffect(() => {
    show();
    if (progress < DONE) return;
    // Waits until the progress bar has reached its end.
    const timer = setTimeout(() => finish(), STEP_MS);
    return () => clearTimeout(timer);
  }, [progress]);

  return (
    <View>
      <View style={styles.block}>
        <View style={styles.line}>
          {activity_type && !PLAIN_TYPES.includes(activity_type) && (
            <OutlineBadge type={activity_type} />
          )}
          <Typography.Headline numberOfLines={2} role="status" size="small" style={styles.text}>
            {title}
          </Typography.Headline>
        </View>
        <ProgressBar
          color="blue"
          duration={STEP_MS}
          initial
          label={title}
          percent={progress}
          style={styles.bar}
        />
      </View>
      <Skeleton>{({ color }) => <ActivitySkeleton color={color} />}</Skeleton>
    </View>
  );
};

const styles = RStyleSheet.create({
  block: { gap: 19, padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
  bar: { height: 8 },
});
