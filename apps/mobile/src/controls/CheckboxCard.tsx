/*
 * Draws a bordered row with an optional icon, an optional text and either a `Checkbox` or a bare
 * mark. The row and the inner checkbox can both be pressed, and both end in `report`, which passes
 * on the opposite of `value` and the part that was pressed. Nothing is stored here, so the row
 * changes when the parent passes a new `value`. Inside a radio group the row is announced as a
 * radio button, which changes nothing else in this card.
 */
import { RStyleSheet, Touchable, Typography, useTheme } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import type { IconElement } from '@korvane/ui-kit/icons/create-icon';
import type { ComponentProps, ReactElement } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ActivatedCheckboxView } from './ActivatedCheckboxView';
import { Checkbox } from './Checkbox';
import { useIsRadio } from './RadioGroup';
import { SvgContainer } from './SvgContainer';

/** The part of a card that was pressed. */
const CHECKBOXCARD_TYPES = { TITLE: 'title', CHECK_BOX: 'checkBox' } as const;
/**
 * Resolves to 'title' | 'checkBox', so an entry added to the object extends this type too.
 */
type PressedPart = (typeof CHECKBOXCARD_TYPES)[keyof typeof CHECKBOXCARD_TYPES];

type Props = {
  value?: boolean;
  /** `detail.value` is the value before the press. */
  onChange?: (
    value: boolean,
    name: string | undefined,
    detail: { name?: string; value: boolean; type: PressedPart },
  ) => void;
  name?: string;
  text?: string;
  textProps?: Omit<ComponentProps<typeof Typography.Headline>, 'children'>;
  /** An icon before the text. */
  children?: ReactElement;
  /**
   * The background while the card is chosen. This and `bgUnfillColor` are applied after
   * `classes.container`, so a background colour given there is overridden.
   */
  bgFillColor?: string;
  bgUnfillColor?: string;
  /** Shows a check mark if chosen, and no box. */
  simpleCheckbox?: boolean;
  classes?: {
    container?: StyleProp<ViewStyle>;
    text?: StyleProp<TextStyle>;
    checkbox?: StyleProp<ViewStyle>;
  };
  testID?: string;
};

/** A checkbox or radio button as wide as the page. */
const Card = ({
  value = false,
  onChange,
  name,
  text,
  textProps,
  children,
  bgFillColor,
  bgUnfillColor = CoreColor.TRANSPARENT,
  simpleCheckbox = false,
  classes,
  testID,
}: Props) => {
  const { palette } = useTheme();
  // A press on an unchosen card gives `onChange(true, name, { name, value: false, type })`. A
  // chosen card reports false even as a radio button, so the receiver decides whether a choice can
  // be taken back. The arguments of the inner checkbox are dropped, because the same values are
  // worked out here.
  const report = (type: PressedPart) => onChange?.(!value, name, { name, value, type });
  return (
    <Touchable
      accessibilityRole={useIsRadio() ? 'radio' : 'checkbox'}
      accessibilityState={{ checked: value, selected: value }}
      onPress={() => report(CHECKBOXCARD_TYPES.TITLE)}
      style={[
        styles.card,
        { borderColor: palette.checkboxBorderBg },
        classes?.container,
        { backgroundColor: value ? (bgFillColor ?? palette.checkboxUncheckedBg) : bgUnfillColor },
      ]}
      testID={testID}
    >
      {children && (
        <SvgContainer color={palette.textPrimary}>{children as IconElement}</SvgContainer>
      )}
      {Boolean(text) && (
        <Typography.Headline
          {...textProps}
          color="primary"
          size="medium"
          style={[styles.text, classes?.text]}
        >
          {text}
        </Typography.Headline>
      )}
      {simpleCheckbox ? (
        value && <ActivatedCheckboxView />
      ) : (
        <Checkbox
          // The keyboard and screen readers use the card itself.
          aria-hidden
          classes={{ container: classes?.checkbox }}
          focusable={false}
          name={name}
          onChange={() => report(CHECKBOXCARD_TYPES.CHECK_BOX)}
          value={value}
        />
      )}
    </Touchable>
  );
};

/**
 * Attaches the names of the parts, so that a caller can compare `detail.type` with
 * `CheckboxCard.TYPES.CHECK_BOX` without another import.
 */
export const CheckboxCard = Object.assign(Card, { TYPES: CHECKBOXCARD_TYPES });

const styles = RStyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 6,
  },
  text: { flex: 1, minWidth: 0 },
});
