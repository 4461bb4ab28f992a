import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { PinOutlined } from '@korvane/ui-kit/icons/PinOutlined';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgContainer } from '../../../controls/SvgContainer';

export const PinLabel = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  return (
    <View style={[styles.row, style]}>
      <SvgContainer color="white" size={16}>
        <PinOutlined />
      </SvgContainer>
      <Typography size="medium" style={WHITE} weight="bold">
        {t('activities:pinned_post')}
      </Typography>
    </View>
  );
};

const WHITE = { color: 'white' };

const styles = RStyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
