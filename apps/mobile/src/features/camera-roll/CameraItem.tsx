/*
 * Fills the shared source item with a camera icon and label; its icon and test ID take precedence
 * over the props.
 */
import { useTranslation } from '@korvane/translations';
import { CameraOutlined } from '@korvane/ui-kit/icons/CameraOutlined';
import { type PhotoSourceProps, SourceItem } from './SourceItem';

export const CameraItem = (props: PhotoSourceProps) => {
  const { t } = useTranslation();
  return (
    <SourceItem {...props} icon={<CameraOutlined />} testID="CAMERA_ROLL_CAMERA">
      {t('shared:camera')}
    </SourceItem>
  );
};
