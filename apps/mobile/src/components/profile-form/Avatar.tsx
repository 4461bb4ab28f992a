import { useTranslation } from '@korvane/translations';
import { CachedImage, createDynamicStyles, Touchable, Typography, useTheme } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import { EditOutlined } from '@korvane/ui-kit/icons/EditOutlined';
import { TrashOutlined } from '@korvane/ui-kit/icons/TrashOutlined';
import { UploadOutlined } from '@korvane/ui-kit/icons/UploadOutlined';
import { UserOutlined } from '@korvane/ui-kit/icons/UserOutlined';
import { UserPlusOutlined } from '@korvane/ui-kit/icons/UserPlusOutlined';
import { View } from 'react-native';
import { BottomSheet } from '../../controls/BottomSheet/BottomSheet';
import { useBottomSheetControllers } from '../../controls/BottomSheet/use-bottom-sheet-controllers';
import { SvgContainer } from '../../controls/SvgContainer';
import { TEST_IDS } from '../../test-ids';
import { useNavigateToCameraRoll } from '../camera-roll/use-navigate-to-camera-roll';

const TEST = TEST_IDS.AVATAR_SCREEN;

type Props = {
  /** The URI of the picture, or an empty text. */
  value: string;
  onChange: (value: string) => void;
  disabled: boolean;
  testID?: string;
};

/** An optional profile picture. */
export const Avatar = ({ value, onChange, disabled, testID }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const styles = useStyles();
  const [isOpen, open, close] = useBottomSheetControllers();
  const choosePicture = useNavigateToCameraRoll({ onGetUri: onChange, onNavigateSuccess: close });
  const remove = () => {
    onChange('');
    close();
  };
  return (
    <View style={styles.container} testID={testID}>
      <View style={styles.labels}>
        <Typography size="medium" weight="bold">
          {t('onboarding:avatar_label')}
        </Typography>
        <Typography color="secondary" size="medium">
          {t('onboarding:avatar_optional')}
        </Typography>
      </View>
      <Touchable
        accessibilityLabel={t('onboarding:avatar_label')}
        accessibilityRole="button"
        accessibilityState={{ disabled }}
        disabled={disabled}
        onPress={value ? open : () => choosePicture()}
        style={styles.area}
        testID={TEST.ADD_IMAGE_BUTTON}
      >
        <View style={styles.picture}>
          {value ? (
            <CachedImage resizeMode="cover" source={{ uri: value }} style={styles.image} />
          ) : (
            <SvgContainer color={palette.legacyLogoPlaceholderStroke} size={72}>
              <UserOutlined />
            </SvgContainer>
          )}
        </View>
        <View style={styles.badge}>
          <SvgContainer color={CoreColor.WHITE} size={20}>
            {value ? <EditOutlined /> : <UserPlusOutlined />}
          </SvgContainer>
        </View>
      </Touchable>
      <BottomSheet
        onClose={close}
        open={isOpen}
        options={[
          {
            key: 'upload',
            icon: <UploadOutlined />,
            text: t('onboarding:avatar_edit_option'),
            onPress: () => choosePicture(),
            testID: TEST.UPLOAD_NEW_IMAGE_ICON,
          },
          {
            key: 'remove',
            icon: <TrashOutlined />,
            isDestructive: true,
            text: t('onboarding:avatar_delete_option'),
            onPress: remove,
            testID: TEST.DELETE_IMAGE_ICON,
          },
        ]}
      />
    </View>
  );
};

const SIZE = 198;

const useStyles = createDynamicStyles(({ palette }) => ({
  container: { gap: 16 },
  labels: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  area: { alignSelf: 'center', width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  picture: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    overflow: 'hidden',
    backgroundColor: palette.iconBackgroundPrimary,
  },
  image: { width: SIZE, height: SIZE },
  badge: {
    position: 'absolute',
    top: 9,
    right: 9,
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: palette.linkActive,
  },
}));
