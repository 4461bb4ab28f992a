import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { openComposerToEdit } from '../composer/open-composer';

type Props = { activity: Parameters<typeof openComposerToEdit>[0] };

/** Lets the author add a text to a post that was created automatically. */
export const WriteDescription = ({ activity }: Props) => {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Button onPress={() => openComposerToEdit(activity)} size="large" type="outlined">
        {t('activities:description_button_text')}
      </Button>
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginTop: 8 },
});
