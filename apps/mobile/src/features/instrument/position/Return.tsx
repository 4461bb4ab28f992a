/*
 * Formats a gain or loss in the user's language and colors it by its sign. The amount is hidden as
 * sensitive, but the percentage stays readable, as it reveals no sum.
 */
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { formatAbsoluteValue, formatRelativeValue } from '@korvane/utils';
import { View } from 'react-native';
import { BaseReturn } from '../../../components/returns/BaseReturn';
import { PortfolioSensitiveInfo } from '../../../components/SensitiveInfo';

type Props = {
  absolute: number;
  /** In percent. */
  relative?: number;
  /**
   * This, `price` and `signDisplay` are collected in `format` and go to the formatter of the
   * amount.
   */
  currency: string;
  /** The value that the return refers to. */
  price?: number;
  withIcon?: boolean;
  withColorIndication?: boolean;
  signDisplay?: 'exceptZero';
};

/** Shows a gain or loss as an amount and a percentage. */
export const Return = ({
  absolute,
  relative,
  withIcon = false,
  withColorIndication = false,
  ...format
}: Props) => {
  const locale = useTranslation().i18n.language;
  const look = { colored: withColorIndication, size: 'medium' } as const;
  // Zero counts as positive. The percentage is left out when it is missing or 0, so no empty
  // brackets appear, and the icon stands at the amount only.
  return (
    <View style={styles.row}>
      <PortfolioSensitiveInfo sensitive>
        <BaseReturn
          {...look}
          isPositive={absolute >= 0}
          text={formatAbsoluteValue({ ...format, value: absolute, locale })}
          withIcon={withIcon}
        />
      </PortfolioSensitiveInfo>
      {Boolean(relative) && (
        <BaseReturn
          {...look}
          isPositive={(relative ?? 0) >= 0}
          text={`(${formatRelativeValue({ value: relative, locale })})`}
          withIcon={false}
        />
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 4 },
});
