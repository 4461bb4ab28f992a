import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { capitalize } from 'es-toolkit/string';
import { View } from 'react-native';
import { Divider } from '../../../controls/Divider';
import { isOffered } from './providers';
import { SocialButton } from './SocialButton';
import { SOCIAL_BUTTONS, type Socials } from './socials';
import { useSocialButtonOrdering } from './use-social-button-ordering';

/** Buttons to sign in without a password. `text` stands between the main button and the others. */
export const SocialButtons = ({ text }: { text: string }) => {
  const { t } = useTranslation();
  const { mainButton, buttonList } = useSocialButtonOrdering();

  // The divider needs something above and below it. Without a main button, that is the form above.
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
