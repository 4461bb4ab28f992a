import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';

type Props = { questionText: string; actionText: string; onPress(): void; testID?: string };

/** Where to go on for those who are wrong here. */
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
  // Larger than its words, for fingers.
  action: { margin: -12, padding: 12 },
});
