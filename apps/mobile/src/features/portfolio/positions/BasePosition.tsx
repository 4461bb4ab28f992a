import { InstrumentCategoryEnum } from '@korvane/gql';
import { is } from '@korvane/instruments';
import type { Position } from '@korvane/portfolio';
import { px2dp, RStyleSheet, useRowHeight, useTheme } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import { AlertTriangleOutlined } from '@korvane/ui-kit/icons/AlertTriangleOutlined';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SecurityCard } from '../../../components/Instrument/SecurityCard';
import { Inset, Place } from '../../../controls/Inset';
import { SteadyView } from '../../../controls/SteadyView';
import { SvgContainer } from '../../../controls/SvgContainer';
import { TEXTS_APART } from '../../../controls/texts-apart';
import { TEST_IDS } from '../../../test-ids';
import { PortfolioToggleableReturn } from '../returns/PortfolioToggleableReturn';
import { PositionAmountTag } from './PositionAmountTag';
import { PositionValue } from './PositionValue';

/** All rows have the same height, so that the list knows its length before it renders them. */
export const POSITION_HEIGHT = px2dp(56);

type Props = Pick<
  Position,
  'category' | 'instrument' | 'isin' | 'logo' | 'logo_dark' | 'ticker' | 'title'
> & {
  currency: string;
  returns: Position['returns']['all'];
  /** Without it, only the return is shown. */
  current_value?: number;
  /** The number of held units. */
  amount?: number;
  /** Whether more units were sold than bought. */
  invalid?: boolean;
  covered?: boolean;
  /** Rendered between the instrument and its figures. */
  children?: ReactNode;
};

const { BOND, CASH } = InstrumentCategoryEnum;

/** A row with an instrument, its value and its return. */
export const BasePosition = ({
  category,
  instrument,
  isin,
  logo,
  logo_dark,
  ticker,
  title,
  currency,
  returns,
  current_value: value,
  amount,
  invalid = false,
  covered,
  children,
}: Props) => {
  const hasUnits = Boolean(amount) && category !== CASH && category !== BOND;
  const figures = (
    <>
      {value !== undefined && <PositionValue currency={currency} value={value} />}
      {category !== CASH && (
        <PortfolioToggleableReturn
          absolute={returns.absolute}
          classes={value === undefined ? RETURN_ALONE : RETURN_OF_VALUE}
          currency={currency}
          price={value}
          relative={returns.relative * 100}
          subject={instrument?.short_name || title || instrument?.name || isin}
        />
      )}
    </>
  );
  const height = useRowHeight(POSITION_HEIGHT);
  return (
    <Inset contents={figures}>
      <SteadyView
        {...TEXTS_APART}
        style={[styles.row, SKIPPED_UNSEEN, { height }]}
        testID={TEST_IDS.PORTFOLIO_SCREEN.POSITION}
      >
        <SecurityCard
          category={category}
          disableNavigate={is.custom(category)}
          logo={logo}
          logo_dark={logo_dark}
          logoProps={invalid ? INVALID_LOGO : undefined}
          name={title || instrument?.name}
          secondRowViewAddition={
            hasUnits && <PositionAmountTag amount={amount} covered={covered} />
          }
          short_name={instrument?.short_name}
          size="large"
          style={styles.card}
          symbol={isin}
          ticker={ticker}
        >
          {invalid && <Warning />}
        </SecurityCard>
        {children}
        <View style={styles.figures}>
          <Place />
        </View>
      </SteadyView>
    </Inset>
  );
};

const Warning = () => {
  const { palette } = useTheme();
  return (
    <SvgContainer color={palette.errorText} size={20} strokeWidth={2.5} style={styles.warning}>
      <AlertTriangleOutlined />
    </SvgContainer>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  card: { flex: 1, minWidth: 0 },
  // Gives the columns the same width for figures of usual length.
  figures: { gap: 2, minWidth: 96, maxWidth: '45%' },
  // The whole column switches the kind of return when it is pressed, including the value.
  return: { alignItems: 'stretch', marginVertical: -19, paddingVertical: 19 },
  returnOfValue: { marginTop: -30, marginBottom: -9, paddingTop: 30, paddingBottom: 9 },
  returnFigure: { justifyContent: 'flex-end' },
  warning: { position: 'absolute', left: 30, top: 10 },
  invalidLogo: { backgroundColor: CoreColor.WHITE, borderColor: CoreColor.WHITE },
});

/** Clips the row but not its focus outline. Browsers without `overflow-clip-margin` don't clip. */
const CUT_OFF = globalThis.CSS?.supports('overflow-clip-margin', '8px')
  ? { overflowClipMargin: 8 }
  : undefined;
/** Lets the browser skip the rendering of rows outside of the visible area. */
const SKIPPED_UNSEEN: object | undefined = CUT_OFF && { ...CUT_OFF, contentVisibility: 'auto' };
/**
 * The style of a list of positions. After each change, browsers determine again what is under the
 * pointer. With this style, they skip the rows if the pointer is outside of the list.
 */
export const ENCLOSED: object | undefined = CUT_OFF && { ...CUT_OFF, contain: 'paint' };

const RETURN_ALONE = { container: styles.return, content: styles.returnFigure };
const RETURN_OF_VALUE = { ...RETURN_ALONE, container: [styles.return, styles.returnOfValue] };
const INVALID_LOGO = { style: styles.invalidLogo };
