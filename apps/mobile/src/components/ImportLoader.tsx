import { createDynamicStyles, RStyleSheet, Spinner, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { useAnnouncedOnPhones } from '../controls/use-announced';

/** Covers the screen during an import. */
export const ImportLoader = ({ title }: { title: string }) => {
  const styles = useStyles();
  useAnnouncedOnPhones(title);
  return (
    <View role="status" style={RStyleSheet.absoluteFill}>
      <View style={[RStyleSheet.absoluteFill, styles.cover, COVER]} />
      <View style={styles.content}>
        <Typography.Headline align="center" size="large">
          {title}
        </Typography.Headline>
        <Spinner />
      </View>
    </View>
  );
};

/** Not in the style sheet, which would scale the number as a length. */
const COVER = { opacity: 0.9 };

const useStyles = createDynamicStyles(({ palette }) => ({
  cover: { backgroundColor: palette.backgroundBody },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
}));
