/*
 * Draws the button below a post or comment from the member's own reaction: its emoji and label, or
 * an outlined thumb if there is none. It keeps no state, so a new look comes only from new props.
 */
import { getReactionLabelFromType, type ReactionType } from '@korvane/activities';
import { useTranslation } from '@korvane/translations';
import { Button, type ButtonProps, RStyleSheet } from '@korvane/ui-kit';
import type { IconProps } from '@korvane/ui-kit/icons/create-icon';
import { ThumbsUpOutlined } from '@korvane/ui-kit/icons/ThumbsUpOutlined';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Reaction } from './Reaction';

export type ReactionButtonSize = 'medium' | 'small';

type Props = {
  /** The user's own reaction. */
  reaction: ReactionType | null;
  size: ReactionButtonSize;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  buttonColor?: ButtonProps['color'];
  hideIcon?: boolean;
};

/** The look of the reaction button. The component around it handles presses. */
export const ReactionButtonView = ({
  reaction,
  size,
  style,
  textStyle,
  buttonColor = 'secondary',
  hideIcon = false,
}: Props) => {
  const { t } = useTranslation();
  // The label below is made from the same value, null included, so icon and text change together.
  const icon = reaction ? <ReactionIcon type={reaction} /> : <ThumbsUpOutlined />;
  return (
    <Button
      color={buttonColor}
      iconStart={hideIcon ? undefined : icon}
      noop
      size={size}
      style={style}
      textStyle={[texts[size], textStyle]}
      type="plaintext"
    >
      {getReactionLabelFromType(reaction, t)}
    </Button>
  );
};

/** A button passes more styles than a text accepts, so they are used for the element around it. */
const ReactionIcon = ({ type, style }: IconProps & { type: ReactionType }) => (
  <Reaction
    style={styles.reaction}
    type={type}
    wrapperStyle={[styles.reactionWrapper, style as StyleProp<ViewStyle>]}
  />
);

/**
 * The keys are the values of the size type, so a new size needs an entry here. The caller's text
 * style follows it and wins.
 */
const texts = RStyleSheet.create({ medium: { fontSize: 15 }, small: { fontSize: 12 } });

/**
 * The height limit comes before the style passed by the button, which can therefore override it.
 */
const styles = RStyleSheet.create({
  reaction: { fontSize: 17 },
  reactionWrapper: { maxHeight: 24 },
});
