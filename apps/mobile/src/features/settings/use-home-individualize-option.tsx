import { useTranslation } from '@korvane/translations';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import { IndividualizeOutlined } from '@korvane/ui-kit/icons/IndividualizeOutlined';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { TEST_IDS } from '../../test-ids';

/** The settings' entry that opens the selection of the first tab. */
export const useHomeIndividualizeOption = () => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  return {
    label: t('settings:individual_home_screen'),
    icon: <IndividualizeOutlined />,
    description: '',
    rightIcon: <ChevronRightOutlined />,
    onPress: () => navigate(ROUTE.SETTINGS.HOME_INDIVIDUALIZE),
    testID: TEST_IDS.SETTINGS_SCREEN.INDIVIDUALIZE_HOME_BUTTON,
  };
};
