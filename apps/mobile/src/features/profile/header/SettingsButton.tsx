import { useTranslation } from '@korvane/translations';
import { Touchable } from '@korvane/ui-kit';
import { SettingsOutlined } from '@korvane/ui-kit/icons/SettingsOutlined';
import type { StyleProp, ViewStyle } from 'react-native';
import { SvgContainer } from '../../../controls/SvgContainer';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { TEST_IDS } from '../../../test-ids';

export const SettingsButton = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const { stack, INDEX } = ROUTE.SETTINGS;
  return (
    <Touchable
      accessibilityRole="button"
      aria-label={t('camera_roll:settings')}
      hitSlop={8}
      onPress={() => navigate(stack, { screen: INDEX })}
      style={style}
      testID={TEST_IDS.PROFILE_SCREEN.APP_SETTINGS_BUTTON}
    >
      <SvgContainer>
        <SettingsOutlined />
      </SvgContainer>
    </Touchable>
  );
};
