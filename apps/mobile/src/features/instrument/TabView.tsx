import type { InstrumentDetails } from '@korvane/instruments';
import type { ComponentProps } from 'react';
import { useScrollDisabled } from '../../store/selectors/helpers';
import { TEST_IDS } from '../../test-ids';
import { CollapsibleTabView } from '../../ui-kit/TabView/CollapsibleTabView';
import { GeneralInformation } from './GeneralInformation';

type Props = Pick<ComponentProps<typeof CollapsibleTabView>, 'makeScrollTrans'> & {
  instrument: InstrumentDetails;
};

/** The price scrolls away above what else there is to know; the page has no tabs yet. */
export const TabView = ({ instrument, makeScrollTrans }: Props) => (
  <CollapsibleTabView
    makeScrollTrans={makeScrollTrans}
    navigationState={{ index: 0, routes: [] }}
    onIndexChange={nothing}
    renderScene={nothing}
    renderScrollHeader={() => <GeneralInformation instrument={instrument} />}
    renderTabBar={nothing}
    scrollEnabled={!useScrollDisabled()}
    testID={TEST_IDS.TABVIEW.SECURITY_DETAILS}
  />
);

const nothing = () => null;
