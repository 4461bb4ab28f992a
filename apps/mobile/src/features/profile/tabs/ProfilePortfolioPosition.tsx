/*
 * Draws one row of a portfolio list: a ratio bar with logo and name, the relative return, and dots
 * that react to a price subscription. The share and the return come from the position's breakdown,
 * so the subscribed price feeds nothing but the dots.
 */
import { is } from '@korvane/instruments';
import { RStyleSheet } from '@korvane/ui-kit';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useInstrument } from '../../../components/Instrument/use-instrument';
import { useRedirect } from '../../../components/Instrument/use-redirect';
import { PriceDots } from '../../../components/PriceDots';
import { CommonRatio } from '../../../components/ratio/CommonRatio';
import { RelativeReturn } from '../../../components/returns/RelativeReturn';
import { usePriceSubscriptionWithFocused } from '../../../hooks/use-price-subscription-with-focused';
import { useCurrency } from '../../../store/selectors/settings';
import type { ProfilePosition } from './use-profile-portfolio';

type Props = {
  position: ProfilePosition;
  size: ComponentProps<typeof RelativeReturn>['size'];
};

/** A position in a member's portfolio: its share, its return, and dots for changes of its price. */
export const ProfilePortfolioPosition = ({ position, size }: Props) => {
  // The relative return is a fraction that gets multiplied by 100 for display: 0.125 is passed on
  // as 12.5.
  const { breakdown, category, isin, title } = position;
  const price = usePriceSubscriptionWithFocused({ isin, value: 0, currency: useCurrency() });
  // The position's own category and title come after the spread, so they win over fields of the
  // same name in position.instrument.
  const { logo, name } = useInstrument({ ...position.instrument, category, name: title });
  const open = useRedirect(isin, category);
  // Governs both the chevron and onPress, so that a row without a page neither shows an arrow nor
  // reacts to a press. useRedirect is called for custom positions too, because hooks must run in
  // the same order on each render.
  const hasPage = !is.custom(category);
  return (
    <CommonRatio
      chevron={hasPage ? <ChevronRightOutlined /> : null}
      logoSrc={logo ?? null}
      name={name}
      onPress={hasPage ? open : undefined}
      ratio={breakdown.ratio}
    >
      <View style={styles.return}>
        <PriceDots value={price} />
        <RelativeReturn size={size} value={breakdown.returns.relative * 100} />
      </View>
    </CommonRatio>
  );
};

const styles = RStyleSheet.create({
  return: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    // Gives all bars the same width for returns of usual length, so that they can be compared.
    minWidth: 96,
  },
});
