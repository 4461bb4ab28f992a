import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';

type Props = { questionText: string; actionText: string; onPress(): void; testID?: string };

/** A question with a link, such as "New here? Register". */
export const HelpMessage = ({ questionText, actionText, onPress, testID }: Props) => (
  <View style={styles.message}>
    <Typography color="secondary" size="medium">
      {questionText}
    </Typography>
    <Typography
      color="link"
      onPress={onPress}
      size="medium"
      style={styles.action}
      testID={testID}
      weight="bold"
    >
      {actionText.trim()}
    </Typography>
  </View>
);

const styles = RStyleSheet.create({
  message: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
  // A touch area larger than the text.
  action: { margin: -12, padding: 12 },
});
