import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { ShareImageScreen } from './ShareImageScreen';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.DASHBOARD.SHARE_DIVIDENDS]: Props;
  }
}

type Props = { uuid: string };

const ShareDividends = ({ uuid }: Props) => <ShareImageScreen type="dividends" uuid={uuid} />;

export const ShareDividendsScreen = makeScreen(ShareDividends, { safeAreaProps: { skip: true } });
