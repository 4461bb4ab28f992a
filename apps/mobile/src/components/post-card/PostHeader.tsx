import { RStyleSheet } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ProfileCard } from '../people/ProfileCard';
import { getPerson } from '../people/person';
import { ActivityInfo } from './ActivityInfo';
import type { PostBodyRecord } from './post-types';

type Props = {
  activity: PostBodyRecord;
  style?: StyleProp<ViewStyle>;
  /** Neither its menu nor its age stand beside the author. */
  hideActions?: boolean;
  /** The author takes no press. */
  disableNavigate?: boolean;
  /** False leaves the menu alone at the side. */
  withInfo?: boolean;
};

/** Who has written a post and when, and the post's menu. */
export const PostHeader = ({
  activity,
  style,
  hideActions = false,
  disableNavigate,
  withInfo,
}: Props) => {
  return (
    <View style={[styles.row, !hideActions && styles.withActions, style]}>
      <ProfileCard {...getPerson(activity.profile)} disableNavigate={disableNavigate} />
      {!hideActions && <ActivityInfo activity={activity} withInfo={withInfo} />}
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  withActions: { marginBottom: 8 },
});
