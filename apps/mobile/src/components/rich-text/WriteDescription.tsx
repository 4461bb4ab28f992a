import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';

const { stack, GENERAL } = ROUTE.POST_CREATION;

type Props = { activity: object };

/** Invites the author of a post that wrote itself to say something about it. */
export const WriteDescription = ({ activity }: Props) => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  return (
    <View style={styles.row}>
      <Button
        onPress={() => navigate(stack, { screen: GENERAL, activity })}
        size="large"
        type="outlined"
      >
        {t('activities:description_button_text')}
      </Button>
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginTop: 8 },
});
