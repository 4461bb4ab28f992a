import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Avatar } from '../../controls/Avatar';

type Props = {
  avatar: string;
  name: string;
  /** Whether the name is the title of the screen. */
  isTitle?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Shows the advertiser and that the post is an advertisement. */
export const AdHeader = ({ avatar, name, isTitle = false, style }: Props) => {
  const { t } = useTranslation();
  return (
    <View style={[styles.row, style]}>
      <Avatar source={avatar} />
      <View style={styles.texts}>
        <Typography.Headline headingLevel={isTitle ? 1 : undefined} numberOfLines={1} size="small">
          {name}
        </Typography.Headline>
        <Typography color="secondary" size="medium">
          {t('activities:promoted')}
        </Typography>
      </View>
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, marginLeft: 8 },
});
