import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import { ChevronDownOutlined } from '@korvane/ui-kit/icons/ChevronDownOutlined';
import { ChevronUpOutlined } from '@korvane/ui-kit/icons/ChevronUpOutlined';
import { SvgContainer } from '../../../../controls/SvgContainer';
import { runLinearLayoutAnimation } from '../../../../navigation/layout-animations';
import { TEST_IDS } from '../../../../test-ids';

type Props = {
  onClick: () => void;
  /** Whether the section is open. */
  chevronUp: boolean;
};

/** Opens and closes the section with optional fields. */
export const OptionalButton = ({ onClick, chevronUp }: Props) => {
  const { t } = useTranslation();
  const optional = ` ${t('transactions:optional')}`;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityState={{ expanded: chevronUp }}
      onPress={() => {
        runLinearLayoutAnimation();
        onClick();
      }}
      style={styles.row}
      testID={TEST_IDS.TRANSACTIONS_FORM.ADVANCED_TRANSACTION_INPUT}
    >
      <Typography.Headline size="small">
        {t('transactions:advanced_transaction_input')}
        <Typography.Headline color="secondary" size="small" weight="regular">
          {optional}
        </Typography.Headline>
      </Typography.Headline>
      <SvgContainer>{chevronUp ? <ChevronUpOutlined /> : <ChevronDownOutlined />}</SvgContainer>
    </Touchable>
  );
};

const styles = RStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 14,
    // Aligns the arrow with those of the fields.
    paddingRight: 13.5,
  },
});
