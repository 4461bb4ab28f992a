import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { DollarOutlined } from '@korvane/ui-kit/icons/DollarOutlined';
import { PercentOutlined } from '@korvane/ui-kit/icons/PercentOutlined';
import { RadioGroup } from '../../../../controls/RadioGroup';
import { TEST_IDS } from '../../../../test-ids';
import { DashboardCoveredType } from '../../post-form';
import { PortfolioListItem } from './PortfolioListItem';

type Props = {
  coveredType: DashboardCoveredType;
  setCoveredType: (type: DashboardCoveredType) => void;
};

const CHOICES = [
  {
    type: DashboardCoveredType.ABSOLUTE,
    text: 'activities:absolute_values',
    icon: <DollarOutlined />,
    testID: TEST_IDS.POST_CREATION.ABSOLUTE_LIST_ITEM,
  },
  {
    type: DashboardCoveredType.RELATIVE,
    text: 'activities:relative_values',
    icon: <PercentOutlined />,
    testID: TEST_IDS.POST_CREATION.RELATIVE_LIST_ITEM,
  },
] as const;

/** Lets the author choose between amounts and percentages for the shared portfolio. */
export const DashboardCovered = ({ coveredType, setCoveredType }: Props) => {
  const { t } = useTranslation();
  return (
    <RadioGroup label={t('activities:displayed_value')} style={styles.list}>
      {CHOICES.map(({ type, text, ...item }) => (
        <PortfolioListItem
          {...item}
          key={type}
          onPress={() => setCoveredType(type)}
          selected={type === coveredType}
          text={t(text)}
        />
      ))}
    </RadioGroup>
  );
};

const styles = RStyleSheet.create({ list: { gap: 8 } });
