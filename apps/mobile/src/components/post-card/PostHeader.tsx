import { RStyleSheet } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ProfileCard } from '../people/ProfileCard';
import { getPerson } from '../people/person';
import { ActivityInfo } from './ActivityInfo';
import type { PostBodyRecord } from './post-types';

type Props = {
  activity: PostBodyRecord;
  style?: StyleProp<ViewStyle>;
  /** Hides the menu, the age and the visibility. */
  hideActions?: boolean;
  /** Disables the link to the author's profile. */
  disableNavigate?: boolean;
  /** False hides the age and the visibility. */
  withInfo?: boolean;
  /** Whether the author's name is the title of the screen. */
  isTitle?: boolean;
};

/** The author of a post, its age, and its menu. */
export const PostHeader = ({
  activity,
  style,
  hideActions = false,
  disableNavigate,
  withInfo,
  isTitle = false,
}: Props) => {
  return (
    <View style={[styles.row, !hideActions && styles.withActions, style]}>
      <ProfileCard
        {...getPerson(activity.profile)}
        disableNavigate={disableNavigate}
        headingLevel={isTitle ? 1 : undefined}
      />
      {!hideActions && <ActivityInfo activity={activity} withInfo={withInfo} />}
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  withActions: { marginBottom: 8 },
});
