import { ActivityFilterType, type useActivityFilters } from '@korvane/activities';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, useTheme } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import { ClockOutlined } from '@korvane/ui-kit/icons/ClockOutlined';
import { StarOutlined } from '@korvane/ui-kit/icons/StarOutlined';
import { LaterSheet } from '../../../components/sheets/LaterSheet';
import { useBottomSheetControllers } from '../../../controls/BottomSheet/use-bottom-sheet-controllers';
import { SvgContainer } from '../../../controls/SvgContainer';
import { TEST_IDS } from '../../../test-ids';

type Props = Omit<ReturnType<typeof useActivityFilters>, 'setSelected'> & {
  onChoose: (value: ActivityFilterType) => void;
};

const { ACTIVITY_FILTER, DISCUSSION_ICON } = TEST_IDS.SECURITY_DETAILS;

/** Shows the order of the posts, and lets the user change it. */
export const DiscussionFilter = ({ filters, selected, onChoose }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const styles = useStyles();
  const [isOpen, open, close] = useBottomSheetControllers();
  const current = filters.find((filter) => filter.selected)?.text;
  return (
    <>
      <Touchable
        accessibilityLabel={`${t('shared:options')}: ${current}`}
        accessibilityRole="button"
        onPress={open}
        style={styles.button}
        testID={DISCUSSION_ICON}
      >
        <SvgContainer color={palette.linkActive} size={22}>
          {selected === ActivityFilterType.TRENDING_GLOBAL ? <StarOutlined /> : <ClockOutlined />}
        </SvgContainer>
      </Touchable>
      <LaterSheet
        onClose={close}
        open={isOpen}
        options={filters.map(({ value, text, selected: isSelected }) => ({
          key: value,
          text,
          selected: isSelected,
          onPress() {
            onChoose(value);
            close();
          },
          style: {
            borderColor: palette.bottomSheetOption,
            backgroundColor: isSelected ? palette.bottomSheetOption : 'transparent',
          },
          textProps: { style: { color: isSelected ? palette.textPrimary : CoreColor.GRAY_400 } },
          testID: `${ACTIVITY_FILTER}_${value}`,
        }))}
      />
    </>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  // Continues the line below the tabs.
  button: {
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: palette.switcherBorder,
    backgroundColor: palette.backgroundBody,
    // The edge of the screen would cut off an outline around the button.
    outlineOffset: -2,
  },
}));
