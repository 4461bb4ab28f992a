import { useTranslation } from '@korvane/translations';
import { Button, createDynamicStyles, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';

type Props = {
  domain: string;
  description: string;
  onPress: () => void;
  /** Whether there is no image above it. */
  isAlone: boolean;
};

/** Shows where an advertisement leads. */
export const AdFooter = ({ domain, description, onPress, isAlone }: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={[styles.row, isAlone && styles.alone]}>
      <View style={styles.texts}>
        <Typography.Headline color="secondary" numberOfLines={1} size="small" weight="regular">
          {domain}
        </Typography.Headline>
        <Typography.Headline numberOfLines={2} size="small" style={styles.description}>
          {description}
        </Typography.Headline>
      </View>
      <Button onPress={onPress} size="small" type="outlined">
        {t('shared:learn_more')}
      </Button>
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: palette.activityOgLinkPreviewTextBg,
  },
  alone: { marginTop: 10, borderRadius: 6 },
  texts: { flex: 1 },
  description: { marginTop: 2 },
}));
