import { useUpdatePortfolio } from '@korvane/connections';
import type { ConnectionType } from '@korvane/gql';
import { GET_DASHBOARDS, select } from '@korvane/portfolio';
import { lookUp, useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Button } from '@korvane/ui-kit';
import { RefreshOutlined } from '@korvane/ui-kit/icons/RefreshOutlined';
import { Logger, Toast, withBusy } from '@korvane/utils';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { openPortfolioTab } from '../../../navigation/open-portfolio-tab';
import { useNavigation } from '../../../navigation/use-navigation';

type Props = {
  uuid: string;
  connectionId: number;
  connectionType: ConnectionType;
  style?: StyleProp<ViewStyle>;
};

/** Requests the latest data from the provider, and then opens the portfolio. */
export const UpdatePortfolio = ({ uuid, connectionId, connectionType, style }: Props) => {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const dispatch = useDispatch();
  const { ifStillHere } = useNavigation();
  const [isFinishing, setFinishing] = useState(false);

  const show = async () => {
    await queryClient.query(GET_DASHBOARDS, lookUp());
    ifStillHere(() => {
      dispatch(select(uuid));
      openPortfolioTab();
    })();
  };
  const { triggerUpdate, isUpdating } = useUpdatePortfolio({
    connectionId,
    connectionType,
    onSuccess: () => withBusy(setFinishing, () => show().catch(fail)),
    onError: fail,
  });
  return (
    <Button
      iconEnd={<RefreshOutlined />}
      loading={isUpdating || isFinishing}
      onPress={triggerUpdate}
      size="large"
      style={style}
    >
      {t('dashboard:settings_update_connection')}
    </Button>
  );
};

/** Shows an error, because the button would seem to do nothing otherwise. */
const fail = (error: unknown) => {
  Logger.error(error);
  Toast.error();
};
