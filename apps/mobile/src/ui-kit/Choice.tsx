import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { ChevronDownOutlined } from '@korvane/ui-kit/icons/ChevronDownOutlined';
import type { IconElement } from '@korvane/ui-kit/icons/create-icon';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { SvgContainer } from './SvgContainer';

type Props = ComponentProps<typeof Typography.Headline> & {
  icon?: IconElement;
  iconColor?: string;
};

const CHEVRON = <ChevronDownOutlined />;

/** Fills the frame of a field whose value is chosen elsewhere: the value, and an arrow. */
export const Choice = ({ icon = CHEVRON, iconColor, style, ...text }: Props) => (
  <View style={styles.row}>
    <Typography.Headline size="medium" {...text} style={[styles.text, style]} />
    <SvgContainer color={iconColor}>{icon}</SvgContainer>
  </View>
);

const styles = RStyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 45,
    paddingLeft: 16,
    paddingRight: 12,
  },
  // However long it is, even in one word, the arrow keeps its place.
  text: { flexShrink: 1, minWidth: 0 },
});
