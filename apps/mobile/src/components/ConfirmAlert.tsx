import { createDynamicStyles, Pressable, Touchable, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { FullScreenModal } from '../controls/FullScreenModal';

export type ConfirmAlertProps = {
  open: boolean;
  title: string;
  description?: string;
  acceptButtonText: string;
  /** Red by default, because most confirmed actions can't be undone. */
  acceptColor?: 'error' | 'link';
  cancelButtonText: string;
  onAccept: () => void;
  onCancel: () => void;
  /** Called by the back button and by a press outside the dialog. */
  handleBackPress: () => void;
};

/** A question in a dialog above everything else. */
export const ConfirmAlert = ({
  acceptButtonText,
  acceptColor = 'error',
  cancelButtonText,
  description,
  handleBackPress,
  onAccept,
  onCancel,
  open,
  title,
}: ConfirmAlertProps) => {
  const styles = useStyles();
  if (!open) return null;
  return (
    <FullScreenModal label={title} onBack={handleBackPress}>
      <Pressable accessible={false} onPress={handleBackPress} style={styles.shade} tabIndex={-1}>
        <View style={styles.box}>
          <View style={styles.question}>
            <Typography.Headline align="center" size="medium">
              {title}
            </Typography.Headline>
            {description && (
              <Typography align="center" size="medium">
                {description}
              </Typography>
            )}
          </View>
          <View style={styles.answers}>
            <Touchable accessibilityRole="button" onPress={onCancel} style={styles.answer}>
              <Typography align="center">{cancelButtonText}</Typography>
            </Touchable>
            <Touchable
              accessibilityRole="button"
              onPress={onAccept}
              style={[styles.answer, styles.accept]}
            >
              <Typography align="center" color={acceptColor} weight="bold">
                {acceptButtonText}
              </Typography>
            </Touchable>
          </View>
        </View>
      </Pressable>
    </FullScreenModal>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  shade: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    cursor: 'auto',
  },
  box: {
    width: 300,
    maxWidth: '80%',
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: palette.legacyWidgetBackground,
  },
  question: { gap: 8, padding: 20 },
  answers: { flexDirection: 'row', borderTopWidth: 1, borderColor: palette.alertBorder },
  answer: { flex: 1, justifyContent: 'center', minHeight: 48, padding: 8 },
  accept: { borderLeftWidth: 1, borderColor: palette.alertBorder },
}));
