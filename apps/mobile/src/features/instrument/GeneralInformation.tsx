import { getInstrumentName, type InstrumentDetails } from '@korvane/instruments';
import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { SecurityPerformance } from './SecurityPerformance';
import { SecurityTitle } from './SecurityTitle';

/** What stands above the page's tabs. */
export const GeneralInformation = ({ instrument }: { instrument: InstrumentDetails }) => (
  <View style={styles.column}>
    <SecurityTitle
      darkLogo={instrument.logo_dark}
      logo={instrument.logo}
      ticker={instrument.ticker}
      title={getInstrumentName(instrument)}
    />
    <SecurityPerformance instrument={instrument} />
  </View>
);

const styles = RStyleSheet.create({ column: { marginBottom: 14 } });
