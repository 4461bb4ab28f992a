/*
 * Shows one text in an input and copies another with a link beside it. After a successful copy,
 * the link changes its words for `duration`, and a timer then changes them back.
 */
import { copyText as copyToClipboard } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { useTimer } from '@korvane/utils';
import { useState } from 'react';
import { Input, type InputProps } from './Input';
import { InputWrapper, type InputWrapperProps } from './InputWrapper';

/**
 * `value` is left out of the input's props because it means the copied text here. The `Input` gets
 * `text` as its value.
 */
type Props = Omit<InputProps, 'value'> &
  Pick<InputWrapperProps, 'classes' | 'error' | 'label'> & {
    /** The visible text. */
    text?: string;
    /** The text to copy. */
    value?: string;
    copyOptions?: {
      /** How long the link shows `copiedText`, in milliseconds. */
      duration?: number;
      copyText?: string;
      copiedText?: string;
    };
    copyLinkTestID?: string;
  };

export const TextWithCopyInput = ({
  classes,
  error,
  label,
  text,
  value = '',
  copyOptions: { duration = 1000, copyText, copiedText } = {},
  copyLinkTestID,
  ...props
}: Props) => {
  const { t } = useTranslation();
  const [isCopied, setCopied] = useState(false);
  const [timerRef, cancelTimer] = useTimer();

  const copy = async () => {
    // After a failed copy, the link keeps its words, so it doesn't confirm anything.
    if (!(await copyToClipboard(value))) return;
    // A repeated press starts the time anew. With presses at 0 and 800 ms and a duration of 1000,
    // the first timer would otherwise end the second confirmation at 1000 instead of 1800.
    cancelTimer();
    setCopied(true);
    timerRef.current = setTimeout(() => setCopied(false), duration);
  };

  return (
    <InputWrapper classes={classes} error={error} label={label}>
      <Input {...props} value={text} />
      <Typography
        aria-live="polite"
        color="link"
        onPress={copy}
        style={styles.link}
        testID={copyLinkTestID}
        weight="bold"
      >
        {isCopied ? copiedText || t('referral:copied') : copyText || t('referral:copy')}
      </Typography>
    </InputWrapper>
  );
};

const styles = RStyleSheet.create({ link: { marginRight: 10 } });
