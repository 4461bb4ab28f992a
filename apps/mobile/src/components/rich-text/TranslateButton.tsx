import { RStyleSheet, Typography, type TypographyProps } from '@korvane/ui-kit';

type Props = TypographyProps & {
  isTranslateButtonShown: boolean;
  translateButtonText: string;
};

/** Switches between a text and its translation. */
export const TranslateButton = ({
  isTranslateButtonShown,
  translateButtonText,
  size = 'medium',
  ...rest
}: Props) =>
  isTranslateButtonShown && (
    <Typography
      accessibilityRole="button"
      color="secondary"
      size={size}
      style={styles.button}
      weight="bold"
      {...rest}
    >
      {translateButtonText}
    </Typography>
  );

interface PressOptions {
  onTranslate: () => void;
  isTranslated: boolean;
  truncated: boolean;
  toggleCollapse: () => void;
}

/** Switches to the original or back. Also expands the text when the original is requested. */
export const useTranslatePress =
  ({ onTranslate, isTranslated, truncated, toggleCollapse }: PressOptions) =>
  () => {
    onTranslate();
    if (isTranslated && truncated) toggleCollapse();
  };

/** A touch area larger than the text; it replaces a part of the margin. */
export const styles = RStyleSheet.create({ button: { paddingVertical: 5 } });
