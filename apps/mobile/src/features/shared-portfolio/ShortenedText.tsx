import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { useState } from 'react';
import { View } from 'react-native';
import { LineLimit } from '../../ui-kit/LineLimit/LineLimit';

const ELLIPSIS = '… ';

/** What somebody says of themselves; all of it for whoever wants to know. */
export const ShortenedText = ({ text }: { text: string }) => {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const more = t('shared:show_more');
  return (
    <View style={styles.text}>
      <LineLimit numberOfLines={3} size="large" suffix={ELLIPSIS + more} text={text}>
        {({ end }) => (
          <Typography size="large">
            {isOpen || end === undefined ? text : text.slice(0, end).trimEnd() + ELLIPSIS}
            {end !== undefined && !isOpen && (
              <Typography color="link" onPress={() => setOpen(true)} size="large">
                {more}
              </Typography>
            )}
          </Typography>
        )}
      </LineLimit>
    </View>
  );
};

const styles = RStyleSheet.create({ text: { alignSelf: 'stretch', marginTop: 10 } });
