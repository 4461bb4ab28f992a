import { copyPicture, type SharedContent, type ShareResult, savePicture } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { CachedImage, RStyleSheet } from '@korvane/ui-kit';
import { ArrowDownUnderlineOutlined } from '@korvane/ui-kit/icons/ArrowDownUnderlineOutlined';
import { CopyOutlined } from '@korvane/ui-kit/icons/CopyOutlined';
import { Toast } from '@korvane/utils';
import { SelectOption } from '../../controls/Select/SelectOption';

type Props = {
  content: SharedContent;
  onShared: (result: ShareResult) => void;
};

/** Options to copy or save a picture, for browsers without a share dialog. */
export const PictureOptions = ({ content, onShared }: Props) => {
  const { t } = useTranslation();
  const { url, title, filename = '' } = content;

  const copy = async () => {
    if (!(await copyPicture(url))) return Toast.error();
    Toast.success({ text: t('shared:copy') });
    onShared({ success: true, message: 'com.apple.UIKit.activity.CopyToPasteboard' });
  };
  const save = () => {
    savePicture(url, filename);
    onShared({ success: true, message: 'com.apple.UIKit.activity.SaveToCameraRoll' });
  };
  return (
    <>
      <CachedImage alt={title} resizeMode="contain" source={{ uri: url }} style={styles.picture} />
      <SelectOption icon={<CopyOutlined />} onPress={copy} text={t('shared:copy_image')} />
      <SelectOption
        icon={<ArrowDownUnderlineOutlined />}
        onPress={save}
        text={t('shared:save_image')}
      />
    </>
  );
};

const styles = RStyleSheet.create({ picture: { height: 200, marginBottom: 8 } });
