/*
 * Draws a button with an icon above a bold label, as the photo grid uses it for the system's
 * gallery. The properties that aren't named in the component, such as disabled and onPress, go to
 * the Touchable unchanged.
 */
import {
  createDynamicStyles,
  type SvgContainerProps,
  Touchable,
  Typography,
} from '@korvane/ui-kit';
import { SvgContainer } from '../../controls/SvgContainer';

export type PhotoSourceProps = { disabled: boolean; onPress: () => void };

type Props = PhotoSourceProps & {
  icon: SvgContainerProps['children'];
  children: string;
  testID: string;
};

/** A cell that opens another source of photos. */
export const SourceItem = ({ icon, children, ...touchable }: Props) => {
  const styles = useStyles();
  return (
    <Touchable accessibilityRole="button" style={styles.item} {...touchable}>
      <SvgContainer>{icon}</SvgContainer>
      <Typography size="medium" weight="bold">
        {children}
      </Typography>
    </Touchable>
  );
};

/**
 * With flex: 1 the button fills the cell around it, whose height the grid sets.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  item: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 7,
    backgroundColor: palette.cameraRollBackground,
  },
}));
