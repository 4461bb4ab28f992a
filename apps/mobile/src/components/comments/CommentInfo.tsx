import { useLocaleDateDiff } from '@korvane/activities';
import { useIsLoggedIn } from '@korvane/auth';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import { MoreOutlined } from '@korvane/ui-kit/icons/MoreOutlined';
import { View } from 'react-native';
import { useBottomSheetControllers } from '../../controls/BottomSheet/use-bottom-sheet-controllers';
import { SvgContainer } from '../../controls/SvgContainer';
import { makeLazyComponent } from '../../navigation/make-lazy-component';
import { TEST_IDS } from '../../test-ids';
import { isDeletedProfile } from '../people/person';
import { LaterSheet } from '../sheets/LaterSheet';
import type { CommentControlsProps } from './CommentControls';

const CommentControls = makeLazyComponent(
  async () => (await import('./CommentControls')).CommentControls,
);

/** The age of a comment, and its menu. */
export const CommentInfo = (props: CommentControlsProps) => {
  const { created, message, profile } = props.comment;
  const age = useLocaleDateDiff(created).toLowerCase();
  const isLoggedIn = useIsLoggedIn();
  return (
    <View style={styles.info}>
      <Typography color="secondary" size="small">
        {age}
      </Typography>
      {Boolean(message) && isLoggedIn && (
        <Menu {...props} isEmpty={Boolean(profile && isDeletedProfile(profile))} />
      )}
    </View>
  );
};

/**
 * The menu is empty if the author's account was deleted, because such a comment can't be reported.
 */
const Menu = ({ isEmpty, ...props }: CommentControlsProps & { isEmpty: boolean }) => {
  const { t } = useTranslation();
  const [isOpen, open, close] = useBottomSheetControllers();
  return (
    <>
      <Touchable
        accessibilityRole="button"
        aria-label={t('shared:options')}
        hitSlop={7}
        onPress={open}
        style={styles.button}
        testID={TEST_IDS.POST.COMMENT_THREEDOTS_BUTTON}
      >
        <SvgContainer size={16}>
          <MoreOutlined />
        </SvgContainer>
      </Touchable>
      <LaterSheet onClose={close} open={isOpen}>
        {isEmpty ? null : <CommentControls {...props} close={close} />}
      </LaterSheet>
    </>
  );
};

const styles = RStyleSheet.create({
  info: { flexDirection: 'row', alignItems: 'center' },
  // `hitSlop` has no effect in browsers, so the padding makes the touch area larger. The comment
  // would cut off an outline around it.
  button: { margin: -9, marginLeft: -1, padding: 9, outlineOffset: -5 },
});
