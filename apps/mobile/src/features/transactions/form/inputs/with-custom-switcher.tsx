import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { getDisplayName } from '@korvane/utils';
import type { ComponentProps, ComponentType, ReactNode } from 'react';
import { View } from 'react-native';

type CustomSwitcherProps = {
  isAddingNewCustom?: boolean;
  setIsAddingNewCustom?: (update: (isAdding: boolean) => boolean) => void;
  /** Without it, the switch is hidden. */
  isSelectingCustomAllowed?: boolean;
};

type FieldProps = { label?: ReactNode; labelProps?: ComponentProps<typeof Typography> };

/** Adds a button beside the label that switches between an existing account and a new one. */
export const withCustomSwitcher = <Props extends FieldProps>(Component: ComponentType<Props>) => {
  const WithCustomSwitcher = ({
    isAddingNewCustom,
    setIsAddingNewCustom,
    isSelectingCustomAllowed,
    ...props
  }: Props & CustomSwitcherProps) => {
    const { t } = useTranslation();
    if (!isSelectingCustomAllowed) return <Component {...(props as unknown as Props)} />;
    const key = isAddingNewCustom
      ? 'select_existing_custom_instrument'
      : 'add_new_custom_instrument';
    const label = (
      <View style={styles.row}>
        <Typography color="secondary" size="medium" weight="bold" {...props.labelProps}>
          {props.label}
        </Typography>
        <Button
          color="link"
          onPress={() => setIsAddingNewCustom?.((isAdding) => !isAdding)}
          size="large"
          type="plaintext"
        >
          {t(`transactions:${key}`)}
        </Button>
      </View>
    );
    return <Component {...(props as unknown as Props)} label={label} />;
  };
  WithCustomSwitcher.displayName = `${getDisplayName(Component)}WithCustomSwitcher`;
  return WithCustomSwitcher;
};

const styles = RStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 11,
  },
});
