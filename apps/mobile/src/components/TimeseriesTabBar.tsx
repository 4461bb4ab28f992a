import { RStyleSheet } from '@korvane/ui-kit';
import type { TimeseriesPeriod } from '@korvane/utils';
import type { StyleProp, ViewStyle } from 'react-native';
import { Tabbar } from '../controls/Tabbar';

type Props = {
  periods: { label: string; value: TimeseriesPeriod; disabled?: boolean }[];
  selected: TimeseriesPeriod;
  onChange: (period: TimeseriesPeriod) => void;
  /** Prefix for the ids of the periods. */
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** Tabs for the periods of a chart. */
export const TimeseriesTabBar = ({ periods, selected, onChange, testID, style }: Props) => (
  <Tabbar
    classes={{ container: [styles.bar, style], item: styles.tab }}
    onChange={(period) => onChange(period)}
    options={periods.map((period) => ({ ...period, testID: `${testID}_${period.value}` }))}
    testID={testID}
    value={selected}
  />
);

const styles = RStyleSheet.create({
  bar: { marginTop: 16, marginHorizontal: 16 },
  tab: { width: 48, height: 32 },
});
