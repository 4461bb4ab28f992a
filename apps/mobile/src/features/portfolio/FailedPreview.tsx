import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import type { StyleProp, ViewStyle } from 'react-native';
import { Section, SectionAction } from './Section';

type Props = {
  title: string;
  /** Says what could not be loaded. */
  text: string;
  onRetry: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Shown in place of a section that failed to load, with a button to retry. */
export const FailedPreview = ({ text, onRetry, ...section }: Props) => {
  const { t } = useTranslation();
  return (
    <Section
      {...section}
      titleEnd={<SectionAction onPress={() => onRetry()}>{t('shared:try_again')}</SectionAction>}
    >
      <Typography color="secondary" style={styles.text}>
        {text}
      </Typography>
    </Section>
  );
};

// As high as two figures, so that the layout hardly moves when they are loaded.
const styles = RStyleSheet.create({ text: { minHeight: 72 } });
