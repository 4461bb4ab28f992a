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

/** Whoever asks for the original wants to read it, so all of it is shown. */
export const useTranslatePress =
  ({ onTranslate, isTranslated, truncated, toggleCollapse }: PressOptions) =>
  () => {
    onTranslate();
    if (isTranslated && truncated) toggleCollapse();
  };

/** Space to be hit by a finger; it is part of the distance to the text. */
export const styles = RStyleSheet.create({ button: { paddingVertical: 5 } });
