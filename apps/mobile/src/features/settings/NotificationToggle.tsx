import type { NotificationSetting } from '@korvane/settings';
import { type TextKey, useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { ListItem } from '../../controls/ListItem';
import { Switch } from '../../controls/Switch';

export type ToggleItem = { labelKey: TextKey; setting: NotificationSetting; testID: string };

type Props = Partial<ComponentProps<typeof ListItem>> & {
  item: ToggleItem;
  value: boolean;
  handleChange: (value: boolean, setting: NotificationSetting) => void;
};

export const NotificationToggle = ({ item, value, handleChange, ...props }: Props) => {
  const { t } = useTranslation();
  const label = t(item.labelKey);
  return (
    <ListItem classes={{ container: styles.row }} label={label} withChevron={false} {...props}>
      <Switch
        aria-label={label}
        onChange={(isOn) => handleChange(isOn, item.setting)}
        testID={item.testID}
        value={value}
      />
    </ListItem>
  );
};

const styles = RStyleSheet.create({ row: { minHeight: 70 } });
