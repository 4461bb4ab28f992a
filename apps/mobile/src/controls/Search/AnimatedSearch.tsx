import { px2dp } from '@korvane/ui-kit';
import { SearchOutlined } from '@korvane/ui-kit/icons/SearchOutlined';
import { useState } from 'react';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { SvgContainer } from '../SvgContainer';
import { BaseSearch, type BaseSearchProps } from './BaseSearch';

// Calculated here, because the thread that runs the animation can't call `px2dp`.
const RESTING_PLACE = px2dp(14);
const PLACE_WHILE_TYPING = px2dp(-20);

/** A search field whose icon moves out of the way while the field has the focus. */
export const AnimatedSearch = ({ onFocus, onBlur, ...props }: BaseSearchProps) => {
  const [isFocused, setFocused] = useState(false);
  const iconStyle = useAnimatedStyle(() => ({
    marginLeft: withTiming(isFocused ? PLACE_WHILE_TYPING : RESTING_PLACE),
    opacity: withTiming(isFocused ? 0 : 1),
  }));
  return (
    <BaseSearch
      beforeContent={
        <Animated.View style={iconStyle}>
          <SvgContainer size={16} style={props.classes?.search}>
            <SearchOutlined />
          </SvgContainer>
        </Animated.View>
      }
      {...props}
      onBlur={(event) => {
        setFocused(false);
        onBlur?.(event);
      }}
      onFocus={(event) => {
        setFocused(true);
        onFocus?.(event);
      }}
    />
  );
};
