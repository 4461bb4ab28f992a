import { ProfileChecklistOptionType } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { TEST_IDS } from '../../../test-ids';
import { UpdateImageOverlay } from '../edit/UpdateImageOverlay';
import { CheckboxItem } from './CheckboxItem';
import { useProfileReadyChecklist } from './use-profile-ready-checklist';

const TEST = TEST_IDS.PROFILE_SCREEN;

const PROFILE_CHECKLIST_OPTIONS_TEST_IDS: Record<ProfileChecklistOptionType, string> = {
  [ProfileChecklistOptionType.AVATAR]: TEST.UPLOAD_PICTURE_STARTER,
  [ProfileChecklistOptionType.IMPORT]: TEST.IMPORT_PORTFOLIO_STARTER,
  [ProfileChecklistOptionType.WATCHLIST]: TEST.WATCHLIST_STARTER,
  [ProfileChecklistOptionType.DESCRIPTION]: TEST.DESCRIPTION,
};

/** The number of open steps that stay visible while the list is collapsed. */
const COLLAPSED_LENGTH = 2;

/** Leads new members through the steps that complete a profile. Disappears when all are done. */
export const ProfileChecklist = ({ isSamplePortfolio }: { isSamplePortfolio: boolean }) => {
  const { t } = useTranslation();
  const { checked, hidden, isAvatarUploading, isCompleted, items, toggleHide, unchecked } =
    useProfileReadyChecklist({ hasPortfolio: !isSamplePortfolio });
  if (isCompleted) return null;
  const shown = hidden ? items.slice(0, Math.min(unchecked, COLLAPSED_LENGTH)) : items;
  const counter = `   ${checked}/${items.length}`;
  return (
    <View style={styles.block}>
      <View style={styles.header}>
        <Typography.Headline size="medium">
          {t('profile:getting_started')}
          <Typography.Headline color="secondary" size="small" testID={TEST.GETTING_STARTED_COUNTER}>
            {counter}
          </Typography.Headline>
        </Typography.Headline>
        <Touchable
          accessibilityRole="button"
          accessibilityState={{ expanded: !hidden }}
          hitSlop={12}
          onPress={toggleHide}
          testID={TEST.SHOW_MORE_BUTTON}
        >
          <Typography color="link">
            {t(hidden ? 'shared:show_more' : 'shared:show_less')}
          </Typography>
        </Touchable>
      </View>
      {shown.map(({ completed, onInteract, text, type }) => (
        <CheckboxItem
          key={type}
          checked={completed}
          onPress={onInteract}
          style={styles.item}
          testID={PROFILE_CHECKLIST_OPTIONS_TEST_IDS[type]}
          text={text}
        />
      ))}
      {isAvatarUploading && <UpdateImageOverlay />}
    </View>
  );
};

const styles = RStyleSheet.create({
  block: { marginTop: 24 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 16,
  },
  item: { marginBottom: 8 },
});
