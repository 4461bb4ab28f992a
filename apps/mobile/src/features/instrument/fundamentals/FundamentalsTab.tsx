import type { InstrumentDetails } from '@korvane/instruments';
import { RStyleSheet } from '@korvane/ui-kit';
import { memo } from 'react';
import { AfterFirstScreen } from '../../../components/AfterFirstScreen';
import { makeLazyComponent } from '../../../navigation/make-lazy-component';
import { CollapsibleScrollView } from '../../../ui-kit/TabView/CollapsibleScrollView';
import { SecurityDescription } from './SecurityDescription';

const Facts = makeLazyComponent(async () => (await import('./Facts')).Facts);

type Props = { index: number; instrument: InstrumentDetails };

/** What there is to know of an instrument, whoever owns it. */
export const FundamentalsTab = memo(({ index, instrument }: Props) => (
  <CollapsibleScrollView index={index} style={styles.tab}>
    <SecurityDescription
      fundamentals={instrument.fundamentals}
      style={styles.description}
      tags={instrument.tags}
    />
    <AfterFirstScreen>
      <Facts instrument={instrument} />
    </AfterFirstScreen>
  </CollapsibleScrollView>
));

const styles = RStyleSheet.create({
  tab: { paddingHorizontal: 16 },
  description: { marginBottom: 24 },
});
