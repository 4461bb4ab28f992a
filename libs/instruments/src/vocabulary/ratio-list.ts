import { sumBy } from 'es-toolkit/math';

type Options<Item> = {
  list: readonly Item[] | null | undefined;
  nameField: keyof Item;
  valueField: keyof Item;
  /** The group that what is missing belongs to. */
  groupIdToAddMissingRatio: string;
  getGroupIdByItemName?: (name: string) => string;
};

/**
 * Completes shares in percent to 100, joined by group and sorted, the largest first. Shares that
 * are complete already stay as they are.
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
  // Fractions that add up to 100 on paper miss it by a trace in the machine.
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
