/*
 * Draws the shared post in a frame, and covers two cases without one: a repost whose original is
 * gone gets a warning, and an ordinary post gets nothing. The type of the outer post tells these
 * two apart.
 */
import { isRepost } from '@korvane/activities';
import { createDynamicStyles, RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Alert } from '../Alert';
import type { CollapseState } from '../rich-text/CollapsibleText';
import { Activity } from './Activity';
import type { PostBodyRecord, PostLook } from './post-types';

type Props = PostLook & {
  /** The type of the post that shares this one. */
  type: string;
  activity?: PostBodyRecord | null;
  /**
   * Reaches the inner `Activity` through `look`, like `collapseState`.
   */
  parentCode?: string;
  collapseState?: CollapseState;
};

/** The post that another post shares, or a note that it isn't available. */
export const RepostedActivity = ({ type, activity, ...look }: Props) => {
  // Must stay above the early return, because hooks have to run in the same order on each render.
  const styles = useStyles();
  if (activity) {
    return (
      <View style={styles.frame}>
        <Activity {...look} activity={activity} />
      </View>
    );
  }
  // For other types this is false, which React renders as nothing.
  return isRepost({ activity_type: type }) && <NotAvailableContent />;
};

const NotAvailableContent = () => (
  <Alert
    localeProps={{ i18nKey: 'activities:shared_activity_no_available' }}
    style={alertStyles.alert}
    type="warning"
  />
);

const useStyles = createDynamicStyles(({ palette }) => ({
  frame: {
    marginTop: 10,
    padding: 16,
    borderColor: palette.widgetOutline,
    borderRadius: 6,
    borderWidth: 1,
  },
}));
const alertStyles = RStyleSheet.create({ alert: { marginTop: 10 } });
