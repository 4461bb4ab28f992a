/*
 * Links a post to a shared portfolio. `getDashboard` extracts the link from untyped post data, and
 * `DashboardMention` turns it into a route code when pressed.
 */
import { getCodeFromLink } from '@korvane/portfolio';
import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Bold } from '../../controls/Bold';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { TEST_IDS } from '../../test-ids';

type Props = { dashboard?: { link: string } };

/** A link to the portfolio on which the author wants opinions. */
export const DashboardMention = ({ dashboard }: Props) => {
  const { navigate } = useNavigation();
  // Without a dashboard the sentence is still drawn, but a press does nothing.
  const open = () =>
    dashboard &&
    navigate(ROUTE.SHARED_ROUTES.DASHBOARD.SHARED, { code: getCodeFromLink(dashboard.link) });
  return (
    <View style={styles.mention} testID={TEST_IDS.POST.DASHBOARD_MENTION}>
      <Bold
        boldProps={{ accessibilityRole: 'link', onPress: open, size: 'medium' }}
        i18nKey="activities:portfolio_feedback_dashboard"
        parentProps={{ size: 'medium' }}
      />
    </View>
  );
};

/** Reads the portfolio from a post's `data`, which has no fixed type. */
export const getDashboard = (data: unknown): Props['dashboard'] => {
  // The cast checks nothing at runtime, so `link` stays `unknown` until the `typeof` test. Null
  // data, a null dashboard and `{ dashboard: { link: 5 } }` all give undefined.
  const { dashboard } = (data ?? {}) as { dashboard?: { link?: unknown } | null };
  return typeof dashboard?.link === 'string' ? { link: dashboard.link } : undefined;
};

const styles = RStyleSheet.create({ mention: { marginTop: 10 } });
