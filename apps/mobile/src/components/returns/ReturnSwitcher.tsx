import { Button } from '@korvane/ui-kit';
import { RefreshOutlined } from '@korvane/ui-kit/icons/RefreshOutlined';
import { useReturnTypeSwitcher } from './use-return-type-switcher';

/** Button that shows whether returns are amounts or percentages, and switches between them. */
export const ReturnSwitcher = () => {
  const { typeName, switchType, disabled } = useReturnTypeSwitcher();
  return (
    <Button
      color="link"
      disabled={disabled}
      iconEnd={<RefreshOutlined />}
      onPress={switchType}
      size="small"
      type="text"
    >
      {typeName}
    </Button>
  );
};
