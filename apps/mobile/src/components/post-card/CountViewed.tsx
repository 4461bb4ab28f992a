/*
 * Shows the author a button with the view count, which opens a sheet explaining the number. For
 * other readers nothing is rendered, so callers can place it without a check of their own.
 */
import { useTranslation } from '@korvane/translations';
import { Button, Typography, useTheme } from '@korvane/ui-kit';
import { EyeOutlined } from '@korvane/ui-kit/icons/EyeOutlined';
import type { StyleProp, ViewStyle } from 'react-native';
import { useBottomSheetControllers } from '../../controls/BottomSheet/use-bottom-sheet-controllers';
import { TEST_IDS } from '../../test-ids';
import { LaterSheet } from '../sheets/LaterSheet';

type Props = { isAuthor: boolean; count_views: number; style?: StyleProp<ViewStyle> };

/** The number of views, which only the author sees. */
export const CountViewed = ({ isAuthor, ...views }: Props) => isAuthor && <Views {...views} />;

/**
 * Separate from `CountViewed` so that the translation, theme and sheet hooks run for the author
 * alone.
 */
const Views = ({ count_views, style }: Omit<Props, 'isAuthor'>) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const [isOpen, open, close] = useBottomSheetControllers();
  // As text, because zero as a number wouldn't be rendered.
  const text = String(count_views);
  // The button shows the bare number, while its label gives screen readers the translated phrase
  // with the count. The sheet's open state is local to this button.
  return (
    <>
      <Button
        aria-label={t('activities:views', { count: count_views })}
        color="secondary"
        iconEnd={<EyeOutlined />}
        onPress={open}
        size="small"
        style={style}
        testID={TEST_IDS.ACTIVITY.COUNT_VIEWS}
        textStyle={{ color: palette.textSecondary }}
        type="plaintext"
      >
        {text}
      </Button>
      <LaterSheet onClose={close} open={isOpen} title={t('shared:information')}>
        <Typography.Headline size="medium">
          {t('community_deprecated:viewed_info')}
        </Typography.Headline>
      </LaterSheet>
    </>
  );
};
