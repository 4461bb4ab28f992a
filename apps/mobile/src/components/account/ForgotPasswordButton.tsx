import { RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';

type Props = {
  route: typeof ROUTE.AUTH.FORGOT_PASSWORD | typeof ROUTE.SETTINGS.FORGOT_PASSWORD_FLOW;
  text: string;
  testID?: string;
};

export const ForgotPasswordButton = ({ route, text, testID }: Props) => {
  const { navigate } = useNavigation();
  return (
    <Typography
      accessibilityRole="button"
      align="right"
      onPress={() => navigate(route)}
      size="medium"
      style={styles.button}
      testID={testID}
      weight="bold"
    >
      {text}
    </Typography>
  );
};

// Makes the touch area larger than the text.
const styles = RStyleSheet.create({ button: { alignSelf: 'flex-end', margin: -12, padding: 12 } });
