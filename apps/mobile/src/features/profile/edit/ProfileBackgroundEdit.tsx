import { useTranslation } from '@korvane/translations';
import { CachedImage, createDynamicStyles, useTheme } from '@korvane/ui-kit';
import { ImageOutlined } from '@korvane/ui-kit/icons/ImageOutlined';
import { View } from 'react-native';
import { SvgContainer } from '../../../controls/SvgContainer';
import { TEST_IDS } from '../../../test-ids';
import { PictureRow } from './PictureRow';

const TEST = TEST_IDS.PROFILE_UPDATE_SCREEN;

export const ProfileBackgroundEdit = ({ src, onPress }: { src: string; onPress: () => void }) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const styles = useStyles();
  return (
    <PictureRow
      label={t('profile:background_label_capitalized')}
      onPress={onPress}
      testID={TEST.COVER_EDIT}
    >
      {src ? (
        <CachedImage source={{ uri: src }} style={styles.picture} testID={TEST.COVER_IMAGE} />
      ) : (
        <View style={styles.picture} testID={TEST.COVER_IMAGE_PLACEHOLDER}>
          <SvgContainer color={palette.textSecondary} size={40}>
            <ImageOutlined />
          </SvgContainer>
        </View>
      )}
    </PictureRow>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 340,
    maxWidth: '100%',
    height: 180,
    borderRadius: 6,
    backgroundColor: palette.skeletonBg,
  },
}));
