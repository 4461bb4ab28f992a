import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import { EyeOffOutlined } from '@korvane/ui-kit/icons/EyeOffOutlined';
import { MoreOutlined } from '@korvane/ui-kit/icons/MoreOutlined';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useBottomSheetControllers } from '../../../controls/BottomSheet/use-bottom-sheet-controllers';
import { SvgContainer } from '../../../controls/SvgContainer';
import { TEST_IDS } from '../../../test-ids';
import { LaterSheet } from '../../sheets/LaterSheet';
import { AdHeader } from '../AdHeader';
import { BANNER_HEIGHT } from './BannerSkeleton';

type Props = {
  name: string;
  logo: string;
  description: string;
  onPress: () => void;
  onHide: () => void;
  style?: StyleProp<ViewStyle>;
};

/** An advertisement as a card that the user can hide. */
export const BannerContent = ({ name, logo, description, onPress, onHide, style }: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const [isOpen, open, close] = useBottomSheetControllers();
  const hide = () => {
    close();
    onHide();
  };
  return (
    <View style={style}>
      <Touchable
        accessibilityRole="link"
        onPress={onPress}
        style={styles.card}
        testID={TEST_IDS.BANNER_AD.AD}
      >
        <AdHeader avatar={logo} name={name} style={styles.header} />
        <View style={styles.row}>
          <Typography numberOfLines={2} size="medium" style={styles.description}>
            {description}
          </Typography>
          <SvgContainer>
            <ChevronRightOutlined />
          </SvgContainer>
        </View>
      </Touchable>
      <Touchable
        accessibilityLabel={t('shared:options')}
        accessibilityRole="button"
        hitSlop={8}
        onPress={open}
        style={styles.options}
        testID={TEST_IDS.BANNER_AD.OPTIONS}
      >
        <SvgContainer>
          <MoreOutlined />
        </SvgContainer>
      </Touchable>
      <LaterSheet
        onClose={close}
        open={isOpen}
        options={[
          {
            icon: <EyeOffOutlined />,
            text: t('ads:hide_ad'),
            onPress: hide,
            testID: TEST_IDS.BANNER_AD.HIDE_ADD_BUTTON,
          },
        ]}
        title={t('shared:options')}
      />
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  card: {
    minHeight: BANNER_HEIGHT,
    padding: 16,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: palette.pageBannerBorderColor,
  },
  header: { paddingRight: 32 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  description: { flex: 1 },
  options: { position: 'absolute', top: 16, right: 16 },
}));
