/*
 * Pairs a button with the sheet that it opens. The hook returns the sheet as an element along with
 * the opening function, and both are rendered side by side, so the sheet exists only as long as
 * this button does.
 */
import { useRelations } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import { MoreOutlined } from '@korvane/ui-kit/icons/MoreOutlined';
import type { StyleProp, ViewStyle } from 'react-native';
import { SvgContainer } from '../../controls/SvgContainer';
import { useFollowPrompt } from './use-follow-prompt';
import type { ActedProfile } from './use-profile-actions';

type Props = { profile: ActedProfile; style?: StyleProp<ViewStyle>; testID?: string };

/** Button that opens the actions for a profile besides following. */
export const FollowPromptButton = ({ profile, style, testID }: Props) => {
  const { t } = useTranslation();
  const { shownPrompt } = useRelations(profile);
  const [prompt, open] = useFollowPrompt({ profile });
  // Without permission to show the prompt, the sheet goes away together with the button. The check
  // comes after the hooks to keep their order the same.
  if (!shownPrompt) return null;
  return (
    <>
      <Touchable
        accessibilityRole="button"
        aria-label={t('shared:options')}
        onPress={open}
        style={[styles.button, style]}
        testID={testID}
      >
        <SvgContainer>
          <MoreOutlined />
        </SvgContainer>
      </Touchable>
      {prompt}
    </>
  );
};

const styles = RStyleSheet.create({ button: { paddingLeft: 5, paddingVertical: 4 } });
