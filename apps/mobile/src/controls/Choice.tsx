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

/** The content of a field that opens a picker: the chosen value and an arrow. */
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
  // A long text shrinks, even a single long word, so that it doesn't push the arrow out.
  text: { flexShrink: 1, minWidth: 0 },
});
