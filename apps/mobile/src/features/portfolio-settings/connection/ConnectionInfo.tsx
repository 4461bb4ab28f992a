import {
  getFormattedConnectionAddress,
  getRequiredAction,
  useConnectionDeletion,
} from '@korvane/connections';
import type { ConnectionOverviewFragment } from '@korvane/gql';
import { getDeleteConnectionLocale, useDashboardRefetch } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { TrashOutlined } from '@korvane/ui-kit/icons/TrashOutlined';
import { dayjs, isNotNullish, Logger, useConfirmation } from '@korvane/utils';
import { upperFirst } from 'es-toolkit/string';
import { View } from 'react-native';
import { SvgContainer } from '../../../controls/SvgContainer';
import { TEST_IDS } from '../../../test-ids';

/** The text for each state of a connection. */
const STATES = {
  none: 'dashboard:active_connection',
  outdated: 'dashboard:reauthorization_required',
  unsupported: 'dashboard:updates_disabled_title',
} as const;

type Props = { connection: ConnectionOverviewFragment; name: string; uuid: string };

export const ConnectionInfo = ({ connection, name, uuid }: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const deleteConnection = useConnectionDeletion();
  const { refetchDashboard } = useDashboardRefetch();
  const action = getRequiredAction({ connection });
  const day = getFormattedLastTimeUpdated(connection);
  const details = [
    day && `${t('dashboard:last_update')}: ${day}`,
    getFormattedConnectionAddress(connection),
  ].filter(isNotNullish);

  const [question, ask] = useConfirmation({
    title: t('dashboard:delete_connection'),
    text: t(getDeleteConnectionLocale(connection), { broker: name }),
    buttonText: upperFirst(t('shared:close')),
    accept: async () => {
      await deleteConnection({ connection, deleteDashboard: false });
      await refetchDashboard(uuid).catch(Logger.error);
    },
  });
  return (
    <View style={styles.info}>
      <View style={styles.state}>
        <Typography style={styles.text}>{t(STATES[action ?? 'none'])}</Typography>
        <View style={[styles.dot, action && styles.stopped]} />
      </View>
      {details.map((detail) => (
        <Typography.Headline color="secondary" key={detail} size="small">
          {detail}
        </Typography.Headline>
      ))}
      <Touchable
        accessibilityRole="button"
        aria-label={t('dashboard:delete_connection')}
        onPress={ask}
        style={styles.deletion}
        testID={TEST_IDS.DASHBOARD_SETTINGS.DELETE_CONNECTION}
      >
        <SvgContainer>
          <TrashOutlined />
        </SvgContainer>
      </Touchable>
      {question}
    </View>
  );
};

/** Returns the date of the last update, without the time. */
const getFormattedLastTimeUpdated = ({ extra }: Pick<ConnectionOverviewFragment, 'extra'>) => {
  const time = dayjs(extra?.last_update || null);
  return time.isValid() ? time.format('ll') : null;
};

const useStyles = createDynamicStyles(({ palette }) => ({
  info: { gap: 6, minHeight: 40, paddingRight: 48 },
  state: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: palette.positivePerformance },
  stopped: { backgroundColor: palette.negativePerformance },
  text: { flexShrink: 1 },
  // Larger than the icon, so that it is easy to press.
  deletion: {
    position: 'absolute',
    top: -8,
    right: -8,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
