import { useTranslation } from '@korvane/translations';
import { Button } from '@korvane/ui-kit';
import { UploadOutlined } from '@korvane/ui-kit/icons/UploadOutlined';
import type { ComponentProps, Ref } from 'react';
import type { HostInstance } from 'react-native';
import { TEST_IDS } from '../../../test-ids';

type ButtonProps = ComponentProps<typeof Button>;

export type UploadButtonProps = {
  pickFilesHandler: () => void;
  disabled?: boolean;
  /** The number of files including the next one, for the button's plural. */
  count: number;
  contentColor?: ButtonProps['color'];
  ref?: Ref<HostInstance>;
};

export const UploadButton = ({
  type,
  pickFilesHandler,
  disabled,
  count,
  contentColor,
  ref,
}: UploadButtonProps & Pick<ButtonProps, 'type'>) => {
  const { t } = useTranslation();
  return (
    <Button
      block
      color={contentColor}
      disabled={disabled}
      iconStart={<UploadOutlined />}
      onPress={pickFilesHandler}
      ref={ref}
      size="large"
      testID={TEST_IDS.PORTFOLIO_IMPORT.FILE_UPLOAD}
      type={type}
    >
      {t('transactions:pdf_upload', { count })}
    </Button>
  );
};
