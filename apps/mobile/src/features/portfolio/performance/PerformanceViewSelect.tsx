import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable, useTheme } from '@korvane/ui-kit';
import { BottomSheet } from '../../../controls/BottomSheet/BottomSheet';
import { useBottomSheetControllers } from '../../../controls/BottomSheet/use-bottom-sheet-controllers';
import { CheckboxCard } from '../../../controls/CheckboxCard';
import { RadioGroup } from '../../../controls/RadioGroup';
import { SvgContainer } from '../../../controls/SvgContainer';
import { TEST_IDS } from '../../../test-ids';
import { PERFORMANCE_VIEW_OPTIONS, type PerformanceView } from './performance-view';

type Props = { selected: PerformanceView; onSelect: (view: PerformanceView) => void };

/** Shows the selected chart type, and lets the user choose another one. */
export const PerformanceViewSelect = ({ selected, onSelect }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const [isOpen, open, close] = useBottomSheetControllers();
  const title = t('dashboard:performance_view_select_title').trim();
  const Chosen = PERFORMANCE_VIEW_OPTIONS.find(({ value }) => value === selected)?.Icon;
  return (
    <>
      <Touchable
        accessibilityRole="button"
        activeOpacity={1}
        aria-label={`${title}: ${t(`dashboard:${selected}`)}`}
        hitSlop={12}
        onPress={open}
        testID={TEST_IDS.PORTFOLIO_PERFORMANCE.VIEW_SELECT}
      >
        {Chosen && (
          <SvgContainer>
            <Chosen />
          </SvgContainer>
        )}
      </Touchable>
      <BottomSheet onClose={close} open={isOpen} title={title}>
        <RadioGroup label={title} style={styles.options}>
          {PERFORMANCE_VIEW_OPTIONS.map(({ value, Icon, testID }) => (
            <CheckboxCard
              key={value}
              bgFillColor={palette.bottomSheetOptionPickerItem}
              classes={{ container: { borderColor: palette.bottomSheetOptionPickerItem } }}
              onChange={() => {
                onSelect(value);
                close();
              }}
              simpleCheckbox
              testID={testID}
              text={t(`dashboard:${value}`)}
              value={value === selected}
            >
              <Icon />
            </CheckboxCard>
          ))}
        </RadioGroup>
      </BottomSheet>
    </>
  );
};

const styles = RStyleSheet.create({ options: { gap: 12 } });
