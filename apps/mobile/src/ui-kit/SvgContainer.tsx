import {
  SvgContainer as PlainSvgContainer,
  type SvgContainerProps,
  useTheme,
} from '@korvane/ui-kit';

type Props = Omit<SvgContainerProps, 'color'> & Partial<Pick<SvgContainerProps, 'color'>>;

/** Gives an icon its size, its lines and its colours: without a colour, that of the texts. */
export const SvgContainer = ({ color, ...props }: Props) => {
  const { palette } = useTheme();
  return <PlainSvgContainer {...props} color={color || palette.textPrimary} />;
};
