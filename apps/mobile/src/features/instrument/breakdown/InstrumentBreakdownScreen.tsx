import { HeaderTitleTranslated } from '../../../navigation/headers';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { Page } from '../../../ui-kit/Page';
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

/** All parts of a fund, seen from one side. */
export const InstrumentBreakdownScreen = makeScreen(InstrumentBreakdown, {
  safeAreaProps: { skip: true },
});
