/*
 * Wraps an input component so that an action can stand to its left or right in the same row. The
 * wrapper keeps the action's props for itself and passes the others on to the input. The exported
 * text input is the ready-made combination with the application's own input.
 */
import { Button, px2dp, RStyleSheet } from '@korvane/ui-kit';
import { getDisplayName } from '@korvane/utils';
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Input, TEXT_INPUT_PADDING_HORIZONTAL } from '../../../../controls/Input';
import { KEEP_FOCUS } from '../../../../controls/keep-focus';

type ActionProps = {
  /** A text is shown as a button, an element is rendered as it is. */
  action?: ReactNode;
  actionAlignment?: 'left' | 'right';
  /**
   * Applied after the margin, so it can override it.
   */
  actionContainerStyles?: StyleProp<ViewStyle>;
  /**
   * Called for a text action only; an element handles its own presses.
   */
  onAction?: () => void;
};

/** Adds a button beside an input. It is disabled together with the input. */
export const withAction = <Props extends { disabled?: boolean }>(
  Component: ComponentType<Props>,
  { inputPaddingHorizontal = 20 }: { inputPaddingHorizontal?: number } = {},
) => {
  const WithAction = ({
    action,
    actionAlignment = 'right',
    actionContainerStyles,
    onAction,
    ...props
  }: Props & ActionProps) => {
    const isLeft = actionAlignment === 'left';
    const padding = px2dp(inputPaddingHorizontal);
    // The margin is on the outer side, between the action and the edge of the row.
    const space = isLeft ? { marginLeft: padding } : { marginRight: padding };
    // The button isn't given `disabled`, so the press is dropped here instead.
    const press = () => {
      if (!props.disabled) onAction?.();
    };
    // `Boolean` matters for an action such as 0, which `&&` would otherwise return and React
    // Native would reject as text outside a text element.
    return (
      <View style={[styles.row, isLeft && styles.reversed]}>
        <Component {...(props as unknown as Props)} />
        {Boolean(action) && (
          <View style={[space, actionContainerStyles]}>
            {typeof action === 'string' ? (
              <Button {...KEEP_FOCUS} color="link" onPress={press} size="hero" type="plaintext">
                {action}
              </Button>
            ) : (
              action
            )}
          </View>
        )}
      </View>
    );
  };
  WithAction.displayName = `${getDisplayName(Component)}WithAction`;
  return WithAction;
};

export const ActionTextInput = withAction(Input, {
  inputPaddingHorizontal: TEXT_INPUT_PADDING_HORIZONTAL,
});

const styles = RStyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  reversed: { flexDirection: 'row-reverse' },
});
