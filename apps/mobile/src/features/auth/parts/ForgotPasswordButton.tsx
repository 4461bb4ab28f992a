import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { useNavigation } from '../../../navigation/use-navigation';

type Props = { route: string; text: string; testID?: string };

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

// Larger than its words, for fingers.
const styles = RStyleSheet.create({ button: { alignSelf: 'flex-end', margin: -12, padding: 12 } });
