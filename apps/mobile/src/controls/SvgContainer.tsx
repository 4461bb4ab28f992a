import { PlainSvgContainer, type SvgContainerProps, useTheme } from '@korvane/ui-kit';

/** Sets the size, line width and colour of an icon. By default, it has the colour of texts. */
export const SvgContainer = ({ color, ...props }: SvgContainerProps) => {
  const { palette } = useTheme();
  return <PlainSvgContainer {...props} color={color || palette.textPrimary} />;
};
