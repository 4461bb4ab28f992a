import { useTranslation } from '@korvane/translations';
import { Button, CachedImage, RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LaterSheet } from '../../../components/sheets/LaterSheet';
import { Header, type HeaderProps } from '../../../controls/BottomSheet/Header';
import { getGradientDirection } from './gradient-direction';

type Props = { opened: boolean; close: () => void; onActionPress: () => void };

/** Says where the review can be found after the banner was closed for the last time. */
export const RewindBottomSheet = ({ opened, close, onActionPress }: Props) => {
  const { t } = useTranslation();
  return (
    <LaterSheet
      backgroundComponent={Background}
      classes={{ content: styles.clear, sheet: styles.clear }}
      onClose={close}
      open={opened}
      renderHeader={renderHeader}
      title={t('rewind:bottom_sheet_title')}
    >
      <Typography style={styles.text}>{t('rewind:bottom_sheet_description')}</Typography>
      <Button
        block
        onPress={onActionPress}
        size="hero"
        style={styles.button}
        textStyle={styles.buttonText}
      >
        {t('rewind:bottom_sheet_action_text')}
      </Button>
    </LaterSheet>
  );
};

const renderHeader = (props: HeaderProps) => (
  <Header {...props} buttonProps={{ textStyle: styles.text }} textStyle={styles.text} />
);

const Background = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { gradients, images } = useTheme();
  return (
    <View style={style}>
      <LinearGradient
        {...gradients.rewindBottomSheetGradient}
        {...getGradientDirection(116.62)}
        style={[StyleSheet.absoluteFill, styles.corners]}
      />
      <CachedImage source={images.rewind.bannerCoin} style={styles.coin} />
    </View>
  );
};

const styles = RStyleSheet.create({
  clear: { backgroundColor: CoreColor.TRANSPARENT },
  corners: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  coin: { position: 'absolute', top: -60, right: -80, width: 360, height: 360, opacity: 0.1 },
  text: { color: CoreColor.WHITE },
  button: { marginTop: 24, backgroundColor: CoreColor.WHITE },
  buttonText: { color: CoreColor.BLACK },
});
