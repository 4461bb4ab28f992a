import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import { QrCodeOutlined } from '@korvane/ui-kit/icons/QrCodeOutlined';
import { BottomSheet } from '../../../ui-kit/BottomSheet/BottomSheet';
import { useBottomSheetControllers } from '../../../ui-kit/BottomSheet/use-bottom-sheet-controllers';
import { SvgContainer } from '../../../ui-kit/SvgContainer';
import { QRCodeScanner } from './QRCodeScanner';

type Props = {
  /** Tells whether the code was of use; otherwise the camera goes on looking. */
  onRead: (text: string) => boolean;
};

/** Stands at the end of a field that a QR code can fill in. */
export const ScanButton = ({ onRead }: Props) => {
  const { t } = useTranslation();
  const [isOpen, open, close] = useBottomSheetControllers();
  return (
    <>
      <Touchable
        accessibilityRole="button"
        aria-label={t('shared:scan_qr_code')}
        onPress={open}
        style={styles.button}
      >
        <SvgContainer>
          <QrCodeOutlined />
        </SvgContainer>
      </Touchable>
      <BottomSheet onClose={close} open={isOpen} title={t('shared:scan_qr_code')}>
        {isOpen && (
          <QRCodeScanner
            onRead={({ data }) => {
              if (onRead(data)) close();
            }}
            onSettingsTap={close}
          />
        )}
      </BottomSheet>
    </>
  );
};

const styles = RStyleSheet.create({
  button: { width: 48, height: 45, alignItems: 'center', justifyContent: 'center' },
});
