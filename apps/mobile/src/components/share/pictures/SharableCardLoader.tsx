import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Spinner } from '@korvane/ui-kit';
import { KorvaneWordMark } from '@korvane/ui-kit/icons/KorvaneWordMark';
import { View } from 'react-native';
import { Divider } from '../../../controls/Divider';
import { SvgContainer } from '../../../controls/SvgContainer';
import { CardFrame } from './CardFrame';

/** Placeholder of a picture that is loading. */
export const SharableCardLoader = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <CardFrame style={styles.frame}>
      <View
        aria-label={t('dashboard:share_loading_dashboard')}
        role="progressbar"
        style={styles.picture}
      >
        <Spinner />
      </View>
      <Divider />
      <SvgContainer height={21} style={styles.brand} width={76}>
        <KorvaneWordMark />
      </SvgContainer>
    </CardFrame>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  frame: {
    borderWidth: 1,
    borderColor: palette.widgetOutline,
    backgroundColor: palette.backgroundWidget,
  },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  brand: { alignSelf: 'center', marginVertical: 24 },
}));
