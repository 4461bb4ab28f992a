import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SectionAction, SectionHeader } from './SectionHeader';

type Props = {
  title: string;
  /** What could not be loaded. */
  text: string;
  onRetry: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Stands in for a section of a portfolio's page, which would seem to have nothing to tell. */
export const FailedPreview = ({ title, text, onRetry, style, testID }: Props) => {
  const { t } = useTranslation();
  return (
    <View style={style} testID={testID}>
      <SectionHeader
        title={title}
        titleEnd={<SectionAction onPress={() => onRetry()}>{t('shared:try_again')}</SectionAction>}
      />
      <Typography color="secondary" style={styles.text}>
        {text}
      </Typography>
    </View>
  );
};

// As high as two figures, so that little moves when they come.
const styles = RStyleSheet.create({ text: { minHeight: 72 } });
