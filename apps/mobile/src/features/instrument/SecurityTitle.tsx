import { getInstrumentName, type InstrumentDetails } from '@korvane/instruments';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import type { Nullish } from '@korvane/utils';
import { upperFirst } from 'es-toolkit/string';
import { View } from 'react-native';
import { SecurityLogo } from '../../components/Instrument/SecurityLogo';
import { useLogo } from '../../components/Instrument/use-instrument';
import { TEST_IDS } from '../../test-ids';

type Props = {
  title: string;
  ticker: string | Nullish;
  logo: string | Nullish;
  darkLogo: string | Nullish;
};

type Instrument = Pick<InstrumentDetails, 'logo' | 'logo_dark' | 'name' | 'short_name' | 'ticker'>;

export const getTitle = (instrument: Instrument): Props => ({
  darkLogo: instrument.logo_dark,
  logo: instrument.logo,
  ticker: instrument.ticker,
  title: getInstrumentName(instrument),
});

/** Keeps names such as "iShares", which start with a lowercase letter on purpose. */
const OWN_SPELLING = /^\p{Ll}+\p{Lu}/u;

export const SecurityTitle = ({ title, ticker, logo, darkLogo }: Props) => (
  <View style={styles.row}>
    <SecurityLogo size="hero" source={useLogo(logo, darkLogo)} />
    <View style={styles.words}>
      <Typography.Headline
        numberOfLines={2}
        headingLevel={1}
        size="large"
        testID={TEST_IDS.SECURITY_DETAILS.SECURITY_TITLE}
        weight="bold"
      >
        {OWN_SPELLING.test(title) ? title : upperFirst(title)}
      </Typography.Headline>
      <Typography color="secondary" size="medium" testID={TEST_IDS.SECURITY_DETAILS.TICKER}>
        {ticker}
      </Typography>
    </View>
  </View>
);

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 50, marginHorizontal: 16 },
  words: { flex: 1 },
});
