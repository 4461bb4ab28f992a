import type { InstrumentDetails } from '@korvane/instruments';
import { RStyleSheet } from '@korvane/ui-kit';
import { memo } from 'react';
import { View } from 'react-native';
import { ActionsRow } from '../../components/ActionsRow';
import { NextStep } from '../../navigation/NextStep';
import { InstrumentBanner } from './InstrumentBanner';
import { SecurityPerformance } from './SecurityPerformance';
import { getTitle, SecurityTitle } from './SecurityTitle';
import { useInstrumentActions } from './use-instrument-actions';

/** The part of the page above its tabs. */
export const GeneralInformation = memo(({ instrument }: { instrument: InstrumentDetails }) => (
  <View style={styles.column}>
    <SecurityTitle {...getTitle(instrument)} />
    <NextStep>
      <SecurityPerformance instrument={instrument} />
      <NextStep>
        <InstrumentActions instrument={instrument} />
        <InstrumentBanner
          category={instrument.category ?? ''}
          style={styles.banner}
          symbol={instrument.symbol}
        />
      </NextStep>
    </NextStep>
  </View>
));

/** A component of its own, so that a new price doesn't render it again. */
const InstrumentActions = ({ instrument }: { instrument: InstrumentDetails }) => (
  <ActionsRow actions={useInstrumentActions(instrument)} style={styles.actions} />
);

const styles = RStyleSheet.create({
  column: { marginBottom: 14 },
  actions: { marginTop: 24, marginHorizontal: 16 },
  banner: { marginTop: 16, marginHorizontal: 16 },
});
