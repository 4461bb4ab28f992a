import { Button } from '@korvane/ui-kit';
import { Apple } from '@korvane/ui-kit/icons/Apple';
import { Facebook } from '@korvane/ui-kit/icons/Facebook';
import { Google } from '@korvane/ui-kit/icons/Google';
import { MailOutlined } from '@korvane/ui-kit/icons/MailOutlined';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { isOffered } from './providers';
import type { Socials } from './socials';
import { useSocialLogin } from './use-social-login';

const ICONS = { facebook: Facebook, google: Google, apple: Apple, email: MailOutlined };

interface Props {
  type: Socials;
  text: string;
  testID?: string;
  /** Opened instead of the provider's page. */
  screen?: typeof ROUTE.AUTH.REGISTRATION;
  style?: StyleProp<ViewStyle>;
}

/** A button to sign in with a provider. Renders nothing if the provider isn't available. */
export const SocialButton = ({ type, text, testID, screen, style }: Props) => {
  const Icon = ICONS[type];
  const { navigate } = useNavigation();
  const signInWith = useSocialLogin();

  if (!isOffered(type)) return null;
  return (
    <Button
      block
      contentAlign="spacebetween"
      iconStart={<Icon />}
      onPress={() => (screen ? navigate(screen) : signInWith(type))}
      size="hero"
      style={style}
      testID={testID}
      type="outlined"
    >
      {text}
    </Button>
  );
};
