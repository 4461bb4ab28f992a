import { sumBy } from 'es-toolkit/math';

type Options<Item> = {
  list: readonly Item[] | null | undefined;
  nameField: keyof Item;
  valueField: keyof Item;
  /** The group to which the missing share is added. */
  groupIdToAddMissingRatio: string;
  getGroupIdByItemName?: (name: string) => string;
};

/**
 * Completes shares in percent to 100, joins them by group and sorts them, the largest first. Shares
 * that already add up to 100 aren't changed.
 */
export const fillRatioList = <Item extends object>({
  list,
  nameField,
  valueField,
  groupIdToAddMissingRatio,
  getGroupIdByItemName = (name) => name,
}: Options<Item>): readonly Item[] => {
  const getValue = (item: Item) => Number(item[valueField] ?? 0);
  const [first] = list ?? [];
  if (!list || !first) return [];
  // Rounded, because the sum of floating-point numbers can miss 100 by a tiny amount.
  const missing = Number((100 - sumBy(list, getValue)).toFixed(8));
  if (!(missing > 0)) return list;

  const groups = new Map<string, Item>();
  const add = (groupId: string, item: Item) => {
    const group = groups.get(groupId);
    const value = getValue(item) + (group ? getValue(group) : 0);
    groups.set(groupId, { ...(group ?? item), [valueField]: value });
  };
  for (const item of list) add(getGroupIdByItemName(String(item[nameField])), item);
  add(groupIdToAddMissingRatio, {
    ...first,
    [nameField]: groupIdToAddMissingRatio,
    [valueField]: missing,
  });
  return [...groups.values()].sort((a, b) => getValue(b) - getValue(a));
};
