import { Page } from '../../../controls/Page';
import { HeaderTitleTranslated } from '../../../navigation/headers';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { BREAKDOWNS } from './breakdowns';
import { type BreakdownProps, SecurityBreakdown } from './SecurityBreakdown';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.INSTRUMENT.BREAKDOWN]: BreakdownProps;
  }
}

const InstrumentBreakdown = ({ type, list }: BreakdownProps) => (
  <Page hasPadding type={Page.TYPES.SCROLL}>
    <HeaderTitleTranslated i18nKey={BREAKDOWNS[type].title} />
    <SecurityBreakdown limit={0} list={list} type={type} withTitle={false} />
  </Page>
);

/** Shows the full list of one breakdown of a fund. */
export const InstrumentBreakdownScreen = makeScreen(InstrumentBreakdown, {
  safeAreaProps: { skip: true },
});
