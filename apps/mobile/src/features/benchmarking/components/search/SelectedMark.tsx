import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, useTheme } from '@korvane/ui-kit';
import { CheckOutlined } from '@korvane/ui-kit/icons/CheckOutlined';
import { View } from 'react-native';
import { SvgContainer } from '../../../../controls/SvgContainer';

/** Marks an item that has been chosen for the comparison. */
export const SelectedMark = () => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const styles = useStyles();
  return (
    <View aria-label={t('benchmarking:your_selection')} role="img" style={styles.mark}>
      <SvgContainer color={palette.textContrast} size={12} strokeWidth={2}>
        <CheckOutlined />
      </SvgContainer>
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: palette.linkActive,
  },
}));
