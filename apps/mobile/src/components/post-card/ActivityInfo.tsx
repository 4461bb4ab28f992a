/*
 * Draws two lines at the side of a post: the menu button, and below it the view count, age and
 * visibility. The open state lives here and goes to the lazily made menu along with the activity
 * and the current route's name. Both lines keep their place when their contents are left out, so
 * the column's height doesn't depend on who is reading.
 */
import { isPublic, useLocaleDateDiff } from '@korvane/activities';
import { useIsLoggedIn } from '@korvane/auth';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable, Typography, useTheme } from '@korvane/ui-kit';
import { GlobeOutlined } from '@korvane/ui-kit/icons/GlobeOutlined';
import { MoreOutlined } from '@korvane/ui-kit/icons/MoreOutlined';
import { UserOutlined } from '@korvane/ui-kit/icons/UserOutlined';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useBottomSheetControllers } from '../../controls/BottomSheet/use-bottom-sheet-controllers';
import { SvgContainer } from '../../controls/SvgContainer';
import { makeLazySheet } from '../../navigation/make-lazy-sheet';
import { useRoute } from '../../navigation/use-navigation';
import { TEST_IDS } from '../../test-ids';
import { CountViewed } from './CountViewed';
import type { PostBodyRecord } from './post-types';

/**
 * Made once at module level: a new component type on each render would remount the menu and lose
 * its state. The dynamic import keeps the menu's code out of this module's static imports.
 */
const PostMenu = makeLazySheet(async () => (await import('./PostMenu')).PostMenu);

type Props = {
  activity: PostBodyRecord;
  classes?: { container?: StyleProp<ViewStyle> };
  /** False hides the age and the visibility. */
  withInfo?: boolean;
};

/** The post's menu button, with the post's age and visibility below. */
export const ActivityInfo = ({ activity, classes, withInfo = true }: Props) => {
  const { t } = useTranslation();
  const { name: screen } = useRoute();
  const [isOpen, open, close] = useBottomSheetControllers();
  // The button shows for logged-in readers and for the author. For others, an empty box of the
  // same height takes its place, so the info line doesn't move up.
  const isLoggedIn = useIsLoggedIn();
  return (
    <View style={[styles.column, classes?.container]}>
      {isLoggedIn || activity.isAuthor ? (
        <Touchable
          accessibilityLabel={t('shared:options')}
          accessibilityRole="button"
          hitSlop={HIT_SLOP}
          onPress={open}
          style={styles.line}
          testID={TEST_IDS.ACTIVITY.CONTROL}
        >
          <SvgContainer>
            <MoreOutlined />
          </SvgContainer>
        </Touchable>
      ) : (
        <View style={styles.line} />
      )}
      <View style={styles.line}>{withInfo && <InfoLine activity={activity} />}</View>
      <PostMenu activity={activity} close={close} open={isOpen} screen={screen} />
    </View>
  );
};

/**
 * Kept apart so that the age is worked out just for posts that show it.
 */
const InfoLine = ({ activity }: Pick<Props, 'activity'>) => {
  const { palette } = useTheme();
  const age = useLocaleDateDiff(activity.created).toLowerCase();
  // The capital letter is needed: JSX would take a lowercase name for a built-in element.
  const Access = isPublic(activity) ? GlobeOutlined : UserOutlined;
  return (
    <>
      <CountViewed
        count_views={activity.count_views}
        isAuthor={activity.isAuthor}
        style={styles.views}
      />
      <Typography.Headline color="secondary" size="small" weight="regular">
        {age}
      </Typography.Headline>
      <Typography.Headline color="secondary" size="small" style={styles.dot} weight="regular">
        {DOT}
      </Typography.Headline>
      <SvgContainer color={palette.textSecondary} size={16}>
        <Access />
      </SvgContainer>
    </>
  );
};

const DOT = '·';

/** Makes the touch area larger than the icon. */
const HIT_SLOP = { top: 12, bottom: 8, left: 16, right: 16 };

/**
 * Two lines of 18 make the column 36 high, with or without the info. The hit slop extends the
 * button's touch area from 18 to 38 in height, and from at least 24 to 56 in width.
 */
const styles = RStyleSheet.create({
  column: { alignItems: 'flex-end', alignSelf: 'center', flexShrink: 0, marginLeft: 8 },
  line: { flexDirection: 'row', alignItems: 'center', minWidth: 24, height: 18 },
  views: { marginRight: 8 },
  dot: { marginHorizontal: 5 },
});
