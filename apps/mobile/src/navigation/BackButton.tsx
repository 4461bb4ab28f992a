import { IS_WEB } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import { ChevronLeftOutlined } from '@korvane/ui-kit/icons/ChevronLeftOutlined';
import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { SvgContainer } from '../controls/SvgContainer';
import { TEST_IDS } from '../test-ids';
import { HeaderPart } from './HeaderPart';

export const BackButtonView = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <HeaderPart side="left">
      <Touchable
        accessibilityRole="button"
        aria-label={t('navigation:back')}
        hitSlop={12}
        onPress={onPress}
        pressGroup="back"
        style={[styles.button, IS_WEB && styles.area]}
        testID={TEST_IDS.COMMON_BUTTONS.SCREEN_HEADER_BACK}
      >
        <SvgContainer>
          <ChevronLeftOutlined />
        </SvgContainer>
      </Touchable>
    </HeaderPart>
  );
};

/** Goes back from the screen around it. Draws nothing on the first screen. */
export const BackButton = () => {
  const { getParent, goBack } = useNavigation();
  const { key } = useRoute();
  // A screen that a link opens is drawn before the navigator knows what lies below it.
  const isWayBack = useNavigationState(
    ({ routes }) => routes[0]?.key !== key || Boolean(getParent()?.canGoBack()),
  );
  return isWayBack ? <BackButtonView onPress={() => goBack()} /> : null;
};

const styles = RStyleSheet.create({
  button: { marginLeft: -5 },
  // Browsers have no `hitSlop`. The edge of the screen would cut off an outline around the area.
  area: { padding: 10, margin: -10, marginLeft: -15, outlineOffset: -4 },
});
