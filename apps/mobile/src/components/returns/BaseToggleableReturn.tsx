import { IS_IOS } from '@korvane/platform';
import { getRevertReturnType, isAbsoluteReturn, type ReturnType } from '@korvane/settings';
import { type TextKey, useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Touchable } from '@korvane/ui-kit';
import { RefreshOutlined } from '@korvane/ui-kit/icons/RefreshOutlined';
import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Inset, Place } from '../../controls/Inset';
import { SmartlookSensitive } from '../../controls/SmartlookSensitive';
import { triggerHapticEffect } from '../../store/haptic';
import { TEST_IDS } from '../../test-ids';
import { AbsoluteReturn } from './AbsoluteReturn';
import type { ReturnLook } from './BaseReturn';
import { RelativeReturn } from './RelativeReturn';
import { RETURN_NAMES } from './return-names';
import { ValueSkeleton } from './ValueSkeleton';

export type BaseToggleableReturnProps = ReturnLook &
  Pick<ComponentProps<typeof AbsoluteReturn>, 'currency' | 'price'> &
  Pick<ComponentProps<typeof RelativeReturn>, 'compareTo'> & {
    returnType: ReturnType;
    /** The name of what has the return, for screen readers. */
    subject?: string;
    /** The return as an amount and in per cent. */
    absolute: number;
    relative: number;
    /** Value to which the return belongs. */
    value?: number;
    /** While true, a skeleton is shown. */
    loading?: boolean;
    /** Called with the other type after a press. */
    onChange?: (type: ReturnType) => void;
    disabled?: boolean;
    /** Whether the name of the type is shown above the value. */
    withTitle?: boolean;
    locales?: Record<ReturnType, TextKey>;
    /** Whether session recordings must hide the amount. */
    sensitive?: boolean;
    classes?: { [Part in 'container' | 'title' | 'content']?: StyleProp<ViewStyle> };
  };

/** A return that switches between amount and percentage when pressed. */
export const BaseToggleableReturn = ({
  returnType,
  subject,
  absolute,
  relative,
  value,
  loading = false,
  price = value,
  currency,
  compareTo,
  onChange,
  disabled = false,
  withTitle = false,
  locales = RETURN_NAMES,
  sensitive = false,
  classes = {},
  ...look
}: BaseToggleableReturnProps) => {
  const { t } = useTranslation();
  const isAbsolute = isAbsoluteReturn(returnType);
  const figureLook = { ...look, style: [look.style, classes.content] };
  const figure = isAbsolute ? (
    <AbsoluteReturn {...figureLook} currency={currency} price={price} value={absolute} />
  ) : (
    <RelativeReturn {...figureLook} compareTo={compareTo} value={relative} />
  );
  const action = t(isAbsolute ? 'shared:show_in_percent' : 'shared:show_as_amount');
  return (
    <Inset contents={figure}>
      <Touchable
        accessibilityRole="button"
        accessibilityState={{ disabled, expanded: isAbsolute }}
        accessible={!IS_IOS}
        disabled={disabled}
        onPress={() => {
          triggerHapticEffect();
          onChange?.(getRevertReturnType(returnType));
        }}
        style={[styles.container, classes.container]}
        testID={TEST_IDS.TOGGLEABLE_RETURN}
      >
        {withTitle && (
          <Button
            color="link"
            disabled={disabled}
            iconEnd={<RefreshOutlined />}
            noop
            size="small"
            style={classes.title}
            type="plaintext"
          >
            {t(locales[returnType])}
          </Button>
        )}
        {loading && <ValueSkeleton />}
        {!loading &&
          (isAbsolute && sensitive ? (
            <SmartlookSensitive>
              <Place />
            </SmartlookSensitive>
          ) : (
            <Place />
          ))}
        {/* Part of the button's name, after the figure. */}
        <View
          aria-label={subject ? `${subject}: ${action}` : action}
          role="img"
          style={styles.action}
        />
      </Touchable>
    </Inset>
  );
};

const styles = RStyleSheet.create({
  // Makes the touch area larger than the text.
  container: { alignItems: 'flex-end', marginVertical: -6, paddingVertical: 6 },
  // Takes no place in the column, where it would move the figure.
  action: { position: 'absolute' },
});
