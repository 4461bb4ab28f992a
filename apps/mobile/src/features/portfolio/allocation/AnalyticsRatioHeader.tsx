import type { AllocationGroup } from '@korvane/portfolio';
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { ChevronDownOutlined } from '@korvane/ui-kit/icons/ChevronDownOutlined';
import { ChevronUpOutlined } from '@korvane/ui-kit/icons/ChevronUpOutlined';
import { SvgContainer } from '../../../controls/SvgContainer';
import { AnalyticsRatio, type Highlighting } from './AnalyticsRatio';
import { isDefaultIndex } from './donut/slices';

type Props = Highlighting &
  Pick<AllocationGroup, 'name' | 'ratio' | 'returns'> & {
    index: number;
    /** The group whose positions are listed. */
    openedSection: number;
    onPress: (index: number) => void;
  };

/** A row for a group. While one of the groups is open, all groups are shown as section headers. */
export const AnalyticsRatioHeader = ({ openedSection, onPress, ...group }: Props) => {
  const styles = useStyles();
  const { index, name } = group;
  const expanded = openedSection === index;
  const chevron = expanded ? <ChevronUpOutlined /> : <ChevronDownOutlined />;
  const control = { accessibilityState: { expanded }, onPress: () => onPress(index) };
  if (isDefaultIndex(openedSection)) {
    return <AnalyticsRatio {...group} {...control} chevron={chevron} />;
  }
  return (
    <Touchable {...control} accessibilityRole="button" style={styles.line}>
      <Typography.Headline numberOfLines={1} size="medium" style={styles.name}>
        {name}
      </Typography.Headline>
      <SvgContainer>{chevron}</SvgContainer>
    </Touchable>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  // Hides the rows that scroll behind this sticky header.
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 48,
    backgroundColor: palette.backgroundBody,
  },
  name: { flex: 1 },
}));
