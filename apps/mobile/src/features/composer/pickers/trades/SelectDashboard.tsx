import type { useDashboards } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { Dimensions } from 'react-native';
import { BottomSheet } from '../../../../controls/BottomSheet/BottomSheet';
import { BottomSheetFlatList } from '../../../../controls/BottomSheet/BottomSheetFlatList';
import { useBottomSheetControllers } from '../../../../controls/BottomSheet/use-bottom-sheet-controllers';
import { SelectOption } from '../../../../controls/Select/SelectOption';
import { useDashboardTitle } from '../../../../hooks/use-dashboard-title';
import { HeaderTextButton } from '../../../../navigation/HeaderTextButton';
import { HeaderRight } from '../../../../navigation/headers';
import { TEST_IDS } from '../../../../test-ids';

type Props = {
  uuid: string;
  dashboards: ReturnType<typeof useDashboards>[0];
  selectUUID: (uuid: string) => void;
};

const { DASHBOARD_ITEM, DASHBOARD_SELECTION } = TEST_IDS.POST_CREATION.TRANSACTIONS;

/** Shows the portfolio's name in the screen's header, and opens a list to select another one. */
export const SelectDashboard = ({ uuid, dashboards, selectUUID }: Props) => {
  const { t } = useTranslation();
  const getTitle = useDashboardTitle();
  const [isOpen, open, close] = useBottomSheetControllers();
  const selected = dashboards.find((dashboard) => dashboard.uuid === uuid);
  const title = t('dashboard:portfolios');
  return (
    <>
      <HeaderRight>
        <HeaderTextButton
          accessibilityHint={title}
          onPress={open}
          style={styles.button}
          testID={DASHBOARD_SELECTION}
        >
          <Typography.Headline color="link" numberOfLines={1} size="small">
            {selected && getTitle(selected)}
          </Typography.Headline>
        </HeaderTextButton>
      </HeaderRight>
      <BottomSheet hasList isMenu maxHeight="75%" onClose={close} open={isOpen} title={title}>
        <BottomSheetFlatList
          data={dashboards}
          keyExtractor={(dashboard) => dashboard.uuid}
          renderItem={({ item }) => (
            <SelectOption
              onPress={() => {
                selectUUID(item.uuid);
                close();
              }}
              testID={`${DASHBOARD_ITEM}_${item.uuid}`}
              text={getTitle(item)}
            />
          )}
          style={LIST_HEIGHT}
        />
      </BottomSheet>
    </>
  );
};

const LIST_HEIGHT = { height: Dimensions.get('screen').height * 0.75 };

const styles = RStyleSheet.create({ button: { maxWidth: 140 } });
