import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import { QrCodeOutlined } from '@korvane/ui-kit/icons/QrCodeOutlined';
import { BottomSheet } from '../../../controls/BottomSheet/BottomSheet';
import { useBottomSheetControllers } from '../../../controls/BottomSheet/use-bottom-sheet-controllers';
import { SvgContainer } from '../../../controls/SvgContainer';
import { QRCodeScanner } from './QRCodeScanner';

type Props = {
  /** Returns whether the code was valid. If not, the scan continues. */
  onRead: (text: string) => boolean;
};

/** A button at the end of a field that fills it in from a QR code. */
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
