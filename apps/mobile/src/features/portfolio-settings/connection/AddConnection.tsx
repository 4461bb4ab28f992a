import { ConnectionFlow } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { PlusOutlined } from '@korvane/ui-kit/icons/PlusOutlined';
import { useFeatureFlag } from '@korvane/utils';
import { View } from 'react-native';
import { useBottomSheetControllers } from '../../../controls/BottomSheet/use-bottom-sheet-controllers';
import { SvgContainer } from '../../../controls/SvgContainer';
import { ROUTE } from '../../../navigation/route';
import { navigate } from '../../../navigation/service';
import { TEST_IDS } from '../../../test-ids';
import { ApiConnectionConfirmation } from './ApiConnectionConfirmation';

const { PORTFOLIO_IMPORT } = ROUTE;

/** Lets the user connect an existing portfolio to a bank. */
export const AddConnection = ({ uuid }: { uuid: string }) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const isOff = useFeatureFlag('experiments_ob_disabled');
  const [isOpen, open, close] = useBottomSheetControllers();

  const attach = () => {
    const params = { portfolioUUID: uuid, flow: ConnectionFlow.REATTACH };
    navigate(PORTFOLIO_IMPORT.stack, {
      ...params,
      screen: PORTFOLIO_IMPORT.BROKER_SELECTION,
      params,
    });
  };
  return (
    <View style={styles.row}>
      <Typography color="secondary">{t('dashboard:no_active_connection')}</Typography>
      {!isOff && (
        <Touchable
          accessibilityRole="button"
          aria-label={t('portfolio_import:add_ob_connection')}
          hitSlop={12}
          onPress={open}
          style={styles.button}
          testID={TEST_IDS.DASHBOARD_SETTINGS.ADD_CONNECTION}
        >
          <SvgContainer color="white" size={16} strokeWidth={2}>
            <PlusOutlined />
          </SvgContainer>
        </Touchable>
      )}
      <ApiConnectionConfirmation close={close} isOpened={isOpen} onConfirm={attach} />
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  button: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: palette.linkActive,
  },
}));
