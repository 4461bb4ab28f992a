import { SortingFilters } from '@korvane/portfolio';
import { ReturnPeriod } from '@korvane/settings';
import { type TextKey, useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { DollarOutlined } from '@korvane/ui-kit/icons/DollarOutlined';
import { ListOutlined } from '@korvane/ui-kit/icons/ListOutlined';
import { PercentOutlined } from '@korvane/ui-kit/icons/PercentOutlined';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { BottomSheet } from '../../../controls/BottomSheet/BottomSheet';
import { CheckboxCard } from '../../../controls/CheckboxCard';
import { RadioGroup } from '../../../controls/RadioGroup';
import { runLinearLayoutAnimation } from '../../../navigation/layout-animations';

export type PositionFilter = ReturnPeriod | SortingFilters;

type Props = {
  open: boolean;
  onClose: () => void;
  timespan: ReturnPeriod;
  sorting: SortingFilters;
  onSelect: (value: PositionFilter) => void;
  /** Hides the options that would reveal something about hidden amounts. */
  covered?: boolean;
};

/** Lets the user choose the period of the returns and the order of the positions. */
export const PositionFilters = ({
  open,
  onClose,
  timespan,
  sorting,
  onSelect,
  covered = false,
}: Props) => {
  const { t } = useTranslation();
  const select = (value: PositionFilter) => {
    runLinearLayoutAnimation();
    onClose();
    onSelect(value);
  };
  const renderSection = (title: TextKey, options: Option[], selected: PositionFilter) => (
    <RadioGroup label={t(title)}>
      <Typography.Headline
        color="secondary"
        // Android reads the label of the group.
        importantForAccessibility="no"
        size="small"
      >
        {t(title)}
      </Typography.Headline>
      {options.map(({ text, value, icon }) => (
        <CheckboxCard
          classes={{ container: styles.option }}
          key={value}
          onChange={() => select(value)}
          simpleCheckbox
          text={t(text)}
          value={value === selected}
        >
          {icon}
        </CheckboxCard>
      ))}
    </RadioGroup>
  );
  return (
    <BottomSheet onClose={onClose} open={open} title={t('dashboard:position_settings')}>
      <View style={styles.sections}>
        {renderSection('dashboard:positions_timespan_title', TIMESPANS, timespan)}
        {renderSection(
          'dashboard:positions_sorting_title',
          covered ? SORTINGS.filter(({ isOfAmounts }) => !isOfAmounts) : SORTINGS,
          sorting,
        )}
      </View>
    </BottomSheet>
  );
};

type Option = {
  text: TextKey;
  value: PositionFilter;
  icon?: ReactElement;
  isOfAmounts?: boolean;
};

const TIMESPANS: Option[] = [
  { text: 'dashboard:positions_option_since_buy', value: ReturnPeriod.ALLTIME },
  { text: 'dashboard:positions_option_daily_trend', value: ReturnPeriod.INTRADAY },
];

const SORTINGS: Option[] = [
  {
    text: 'dashboard:positions_sorting_relative_return',
    value: SortingFilters.relativeReturn,
    icon: <PercentOutlined />,
  },
  {
    text: 'dashboard:positions_sorting_absolute_return',
    value: SortingFilters.absoluteReturn,
    icon: <DollarOutlined />,
    isOfAmounts: true,
  },
  {
    text: 'dashboard:positions_sorting_size',
    value: SortingFilters.total,
    icon: <ListOutlined />,
    isOfAmounts: true,
  },
];

const styles = RStyleSheet.create({
  sections: { gap: 24 },
  option: { borderWidth: 0, paddingVertical: 16 },
});
