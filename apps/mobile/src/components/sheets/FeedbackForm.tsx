import { IS_WEB } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { useBottomSheetClosed } from '../../controls/BottomSheet/sheet-state';
import { TextInput } from '../../controls/TextInput';
import { TEST_IDS } from '../../test-ids';

type Props = {
  value: string;
  onChange: (value: string) => void;
  onPress: () => void;
  title?: string;
  buttonText?: string;
  placeholder?: string;
  /** Whether the feedback is being sent. */
  loading?: boolean;
};

/** A text field for feedback with a button to send it. Cleared when its sheet closes. */
export const FeedbackForm = ({
  value,
  onChange,
  onPress,
  title,
  buttonText,
  placeholder,
  loading = false,
}: Props) => {
  const { t } = useTranslation();
  useBottomSheetClosed(() => onChange(''));
  return (
    <View style={[styles.form, FITTING]}>
      <Typography.Headline color="secondary" size="small" style={styles.title}>
        {title || t('settings:hear_your_opinion')}
      </Typography.Headline>
      <TextInput
        classes={{ container: FITTING, content: [styles.field, FITTING] }}
        multiline
        onChange={onChange}
        placeholder={placeholder || t('settings:your_feedback_message')}
        testID={TEST_IDS.BOTTOM_SHEET.FEEDBACK_INPUT}
        value={value}
      />
      <Button
        block
        disabled={!value || loading}
        loading={loading}
        onPress={onPress}
        size="hero"
        testID={TEST_IDS.BOTTOM_SHEET.FEEDBACK_ACTION_BUTTON}
      >
        {buttonText || t('settings:send_feedback')}
      </Button>
    </View>
  );
};

/** On a low phone, the field shrinks, so that the keyboard doesn't cover the button. */
const FITTING = !IS_WEB && { flexShrink: 1 };

const styles = RStyleSheet.create({
  form: { gap: 16 },
  title: { flexShrink: 0 },
  field: { height: 210 },
});
