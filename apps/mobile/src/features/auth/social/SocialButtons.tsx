import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { capitalize } from 'es-toolkit/string';
import { View } from 'react-native';
import { Divider } from '../../../ui-kit/Divider';
import { isOffered } from './providers';
import { SocialButton } from './SocialButton';
import { SOCIAL_BUTTONS, type Socials } from './socials';
import { useSocialButtonOrdering } from './use-social-button-ordering';

/** The ways in beside e-mail and password; `text` parts the leading one from the others. */
export const SocialButtons = ({ text }: { text: string }) => {
  const { t } = useTranslation();
  const { mainButton, buttonList } = useSocialButtonOrdering();

  // A divider needs something on either side; without a leading button that is what stands above.
  const hasDivider =
    (!mainButton || isOffered(mainButton.type)) && buttonList.some((type) => isOffered(type));

  const draw = (type: Socials) => {
    const { text: key, ...button } = SOCIAL_BUTTONS[type];
    return (
      <SocialButton key={type} {...button} type={type} text={t(key, { type: capitalize(type) })} />
    );
  };

  return (
    <View style={styles.container}>
      {mainButton && draw(mainButton.type)}
      {hasDivider && (
        <View style={styles.divider}>
          <Divider style={styles.line} />
          <Typography size="medium">{text.trim()}</Typography>
          <Divider style={styles.line} />
        </View>
      )}
      {buttonList.map(draw)}
    </View>
  );
};

const styles = RStyleSheet.create({
  container: { alignItems: 'center', gap: 12 },
  divider: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: 4,
  },
  line: { flex: 1 },
});
