import { copyText, openUrl, type SharedContent, type ShareResult } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Typography } from '@korvane/ui-kit';
import { CopyOutlined } from '@korvane/ui-kit/icons/CopyOutlined';
import { MailOutlined } from '@korvane/ui-kit/icons/MailOutlined';
import { SendOutlined } from '@korvane/ui-kit/icons/SendOutlined';
import { Toast } from '@korvane/utils';
import { BottomSheet } from '../../controls/BottomSheet/BottomSheet';
import { SelectOption } from '../../controls/Select/SelectOption';
import { PictureOptions } from './PictureOptions';

type Props = {
  content: SharedContent;
  open: boolean;
  onShared: (result: ShareResult) => void;
  onClose: () => void;
};

/** Options to share a link or a picture, for browsers without a share dialog. */
export const ShareSheet = ({ open, onClose, ...props }: Props) => {
  const { t } = useTranslation();
  const Options = props.content.filename ? PictureOptions : LinkOptions;
  return (
    <BottomSheet isMenu onClose={onClose} open={open} title={t('shared:share_via')}>
      <Options {...props} />
    </BottomSheet>
  );
};

const LinkOptions = ({ content, onShared }: Pick<Props, 'content' | 'onShared'>) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { url, message, title } = content;
  const text = [message, url].filter(Boolean).join(' ');

  const copy = async () => {
    // If copying fails, the user can still select the link.
    if (!(await copyText(url))) return Toast.error();
    Toast.success({ text: t('shared:copy') });
    onShared({ success: true, message: 'com.apple.UIKit.activity.CopyToPasteboard' });
  };
  const send = (address: string, target: string) => async () => {
    await openUrl(address);
    onShared({ success: true, message: target });
  };
  const letter = `subject=${encodeURIComponent(title)}&body=${encodeURIComponent(text)}`;

  return (
    <>
      <Typography selectable style={styles.link}>
        {url}
      </Typography>
      <SelectOption icon={<CopyOutlined />} onPress={copy} text={t('shared:copy_link')} />
      <SelectOption
        icon={<MailOutlined />}
        onPress={send(`mailto:?${letter}`, 'com.apple.UIKit.activity.Mail')}
        text={t('auth:email')}
      />
      <SelectOption
        icon={<SendOutlined />}
        onPress={send(`https://wa.me/?text=${encodeURIComponent(text)}`, 'com.whatsapp')}
        text="WhatsApp"
      />
    </>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  link: {
    marginBottom: 8,
    padding: 12,
    borderRadius: 6,
    backgroundColor: palette.tagBackgroundGray,
  },
}));
