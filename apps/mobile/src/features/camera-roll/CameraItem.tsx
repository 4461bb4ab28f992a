import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { CameraOutlined } from '@korvane/ui-kit/icons/CameraOutlined';
import { SvgContainer } from '../../ui-kit/SvgContainer';

type Props = { disabled: boolean; onPress: () => void };

export const CameraItem = ({ disabled, onPress }: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <Touchable
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={styles.item}
      testID="CAMERA_ROLL_CAMERA"
    >
      <SvgContainer>
        <CameraOutlined />
      </SvgContainer>
      <Typography size="medium" weight="bold">
        {t('shared:camera')}
      </Typography>
    </Touchable>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  item: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 7,
    backgroundColor: palette.cameraRollBackground,
  },
}));
