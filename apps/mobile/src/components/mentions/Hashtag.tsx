import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';

type Props = { name: string };

export const Hashtag = ({ name }: Props) => {
  const text = `#${name}`;
  return (
    <View style={styles.row}>
      <Typography size="medium" weight="bold">
        {text}
      </Typography>
    </View>
  );
};

const styles = RStyleSheet.create({ row: { width: '100%', paddingVertical: 5 } });
