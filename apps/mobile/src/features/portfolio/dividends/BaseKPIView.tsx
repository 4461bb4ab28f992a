import { useIsLoggedIn } from '@korvane/auth';
import { createDynamicStyles, Touchable, Typography, useTheme } from '@korvane/ui-kit';
import { InfoOutlined } from '@korvane/ui-kit/icons/InfoOutlined';
import { View } from 'react-native';
import { useAuthPermission } from '../../../components/GuestSheet/use-auth-permission';
import { BottomSheet } from '../../../controls/BottomSheet/BottomSheet';
import { useBottomSheetControllers } from '../../../controls/BottomSheet/use-bottom-sheet-controllers';
import { SvgContainer } from '../../../controls/SvgContainer';

type Props = {
  title: string;
  value: string | null;
  /** Explains why there is no value. */
  infoText?: string;
  /** Whether the figure is shown on a card. */
  styled?: boolean;
  testID?: string;
};

/** A key figure. For guests, a press opens the login. */
export const BaseKPIView = ({ title, value, infoText, styled = false, testID }: Props) => {
  const { palette } = useTheme();
  const styles = useStyles();
  const [isOpen, open, close] = useBottomSheetControllers();
  const press = useAuthPermission(open);
  const hasInfo = value === null && Boolean(infoText);
  const isPressable = !useIsLoggedIn() || hasInfo;
  const size = styled ? 'large' : 'medium';

  const figure = (
    <View style={styled ? styles.column : styles.line}>
      {/* The secondary text color has too little contrast on the gray card. */}
      <Typography color="secondary" size={size} style={styled && { color: palette.tagTextGray }}>
        {title}
      </Typography>
      <Typography color={styled ? 'primary' : 'secondary'} size={size}>
        {value ?? '—'}
      </Typography>
      {hasInfo && (
        <SvgContainer color={palette.textSecondary} size={20}>
          <InfoOutlined />
        </SvgContainer>
      )}
    </View>
  );
  return (
    <View style={styled && styles.card} testID={testID}>
      {isPressable ? (
        <Touchable accessibilityRole="button" activeOpacity={1} onPress={press}>
          {figure}
        </Touchable>
      ) : (
        figure
      )}
      {hasInfo && (
        <BottomSheet onClose={close} open={isOpen} title={title}>
          <Typography>{infoText}</Typography>
        </BottomSheet>
      )}
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  card: { flex: 1, padding: 8, borderRadius: 8, backgroundColor: palette.dividendsKpiBackground },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  // In one line with its title, the figure would wrap depending on its length.
  column: { gap: 2 },
}));
