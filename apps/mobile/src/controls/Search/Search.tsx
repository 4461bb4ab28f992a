import { IS_WEB } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { Button, createDynamicStyles, Pressable, useTheme } from '@korvane/ui-kit';
import { XOutlined } from '@korvane/ui-kit/icons/XOutlined';
import { mergeRefs } from '@korvane/utils';
import { useRef } from 'react';
import { Keyboard, type TextInputInstance, View } from 'react-native';
import { TEST_IDS } from '../../test-ids';
import { KEEP_FOCUS } from '../keep-focus';
import { SvgContainer } from '../SvgContainer';
import { AnimatedSearch } from './AnimatedSearch';
import { BaseSearch, type BaseSearchProps } from './BaseSearch';

type Props = BaseSearchProps & {
  /** Shows a button inside the field that clears it. */
  clearable?: boolean;
  /** Shows a button beside the field that clears it and ends the search. */
  cancelable?: boolean;
  onCancel?: () => void;
  /** False if the button disappears as soon as the field loses the focus. */
  isCancelFocusable?: boolean;
  animatable?: boolean;
};

/**
 * A search field. It reports each keystroke at once, so wait for a pause before you send requests.
 */
export const Search = ({
  onChange,
  name = '',
  value,
  clearable = false,
  cancelable = false,
  onCancel,
  isCancelFocusable = true,
  animatable = false,
  disabled = false,
  classes,
  inputRef,
  ...props
}: Props) => {
  const { focus, ref } = useFocusableInput();
  const { t } = useTranslation();
  const styles = useStyles();
  const Field = animatable ? AnimatedSearch : BaseSearch;

  const clear = () => {
    onChange('', name);
    // The button disappears, and the focus with it.
    if (IS_WEB) focus();
  };
  const cancel = () => {
    onChange('', name);
    onCancel?.();
    Keyboard.dismiss();
  };

  return (
    <>
      <Field
        afterContent={clearable && !disabled && Boolean(value) && <ClearButton onPress={clear} />}
        autoCorrect={false}
        returnKeyType="search"
        {...props}
        classes={{
          ...classes,
          container: [cancelable && styles.shared, classes?.container],
          content: [styles.content, classes?.content],
        }}
        disabled={disabled}
        inputRef={mergeRefs([ref, inputRef])}
        name={name}
        onChange={onChange}
        value={value}
      />
      {cancelable && (
        <Button
          {...KEEP_FOCUS}
          color="link"
          focusable={isCancelFocusable}
          onPress={cancel}
          style={styles.cancel}
          testID={TEST_IDS.SEARCH.CANCEL_BUTTON}
          type="plaintext"
        >
          {t('shared:cancel')}
        </Button>
      )}
    </>
  );
};

const useFocusableInput = () => {
  const ref = useRef<TextInputInstance>(null);
  return { ref, focus: () => ref.current?.focus() };
};

const ClearButton = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const styles = useStyles();
  return (
    <Pressable
      {...KEEP_FOCUS}
      aria-label={t('shared:discard')}
      onPress={onPress}
      role="button"
      style={styles.clearArea}
      testID={TEST_IDS.SEARCH.CROSS_BUTTON}
    >
      <View style={styles.cross}>
        <SvgContainer color={palette.inputBg} size={10} strokeWidth={4}>
          <XOutlined />
        </SvgContainer>
      </View>
    </Pressable>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  // Leaves space for the cancel button.
  shared: { flexShrink: 1 },
  content: { height: 40, minHeight: 40 },
  cancel: { alignSelf: 'center', paddingLeft: 10 },
  // The touch area is larger than the visible button.
  clearArea: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'stretch',
    width: 40,
    marginLeft: -12,
    marginRight: 4,
    outlineColor: palette.focusOutline,
  },
  cross: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: palette.inputActionText,
  },
}));
