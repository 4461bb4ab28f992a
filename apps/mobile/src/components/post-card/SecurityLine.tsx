/*
 * Builds a sentence from the parts that `getCustomSecurityProps` derives from the type, the
 * instruments and the extra data. The parts are nested in one text so that they wrap like a
 * sentence, and the return follows as a separate element. Except for the label, each part is shown
 * only if it is there.
 */
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { RelativeReturn } from '../returns/RelativeReturn';
import { getCustomSecurityProps, type LineInstrument } from './security-line-parts';

type Props = {
  instruments: readonly LineInstrument[];
  type: string;
  data?: unknown;
  style?: StyleProp<ViewStyle>;
};

/** The first line of a post about an instrument, such as "Sold $ABC with +12 %". */
export const SecurityLine = ({ instruments, type, data, style }: Props) => {
  const { t, i18n } = useTranslation();
  const { navigate } = useNavigation();
  const { label, custom, symbol, short_name, postLabel, percent } = getCustomSecurityProps({
    t,
    locale: i18n.language,
    type,
    instruments,
    data,
  });
  // This is only the visible text, for example "$ABC" for the short name "ABC". The link is shown
  // and navigates by `symbol`.
  const ticker = `$${short_name}`;
  // The return is compared with undefined, so a return of 0 is still shown.
  return (
    <View style={[styles.line, style]}>
      <Typography.Headline size="medium">
        {label}
        {custom && (
          <Typography.Headline color="link" size="medium">
            {custom}
          </Typography.Headline>
        )}
        {symbol && ' '}
        {symbol && (
          <Typography.Headline
            accessibilityRole="link"
            color="link"
            onPress={() => navigate(ROUTE.SHARED_ROUTES.INSTRUMENT.DETAILS, { symbol })}
            size="medium"
          >
            {ticker}
          </Typography.Headline>
        )}
        {postLabel && ` ${postLabel}`}
      </Typography.Headline>
      {percent !== undefined && <RelativeReturn size="medium" value={percent} />}
    </View>
  );
};

/**
 * Wrapping moves the return to the next row if it doesn't fit beside the text.
 */
const styles = RStyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
