/*
 * Connects the reaction button, the touch handling and the bar. The touch component reports what
 * the finger or keyboard does; this one turns that into a tap, an open bar, a hovered reaction or
 * a final choice. During a slide, the choice is kept twice: in a ref that is read when the finger
 * is lifted, and in state that enlarges the reaction in the bar. Each touch ends in the same
 * release step, which clears both.
 */
import {
  getReactionLabelFromType,
  isValidReaction,
  ReactionType,
  useReactionHandler,
  useSelfReactionType,
} from '@korvane/activities';
import type { CommunityEntity } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, usePressCheck } from '@korvane/ui-kit';
import { useRef, useState } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeLazyComponent } from '../../navigation/make-lazy-component';
import { triggerHapticEffect } from '../../store/haptic';
import { TEST_IDS } from '../../test-ids';
import { useAuthPermission } from '../GuestSheet/use-auth-permission';
import { getBarTop } from './bar-layout';
import { type Choice, updateChoice } from './choice';
import type { Slide } from './hold';
import { parseEntityReactions, type ReactingEntity } from './parse-entity-reactions';
import { type ReactionButtonSize, ReactionButtonView } from './ReactionButtonView';
import { ReactionTouch } from './ReactionTouch';

/**
 * Loaded on first use, so the bar's code is not needed to draw a list of posts.
 */
const ReactionBar = makeLazyComponent(async () => (await import('./ReactionBar')).ReactionBar);

type Props = {
  /** The post, or the comment. */
  entity: ReactingEntity;
  contentType: CommunityEntity;
  size: ReactionButtonSize;
  textStyle?: StyleProp<TextStyle>;
  hideIcon?: boolean;
};

/**
 * Undefined in the state means that the bar is closed.
 */
type Bar = {
  /** Vertical position on the screen. */
  top: number;
  /** Whether the reactions are buttons, instead of being chosen by a sliding finger. */
  isMenu: boolean;
};

/**
 * A tap adds a like, or removes the member's reaction. A long press opens a bar with all reactions;
 * the member slides to one and lifts the finger.
 */
export const ReactionContainer = ({ entity, contentType, size, textStyle, hideIcon }: Props) => {
  const { t } = useTranslation();
  const own = useSelfReactionType(entity.profile_reactions);
  const [bar, setBar] = useState<Bar>();
  const [isTouched, setTouched] = useState(false);
  const [hoveredReaction, setHoveredReaction] = useState<ReactionType>();
  // A ref, because the finger can be lifted before the state has been updated.
  const pending = useRef<Choice>(undefined);
  const { top } = useSafeAreaInsets();
  // The touch component passes the start of a press to begin, and tap asks isMeant before it
  // reacts.
  const { begin, isMeant } = usePressCheck();
  const react = useReactionHandler({
    entityType: contentType,
    entityId: entity.id,
    ownReactions: entity.profile_reactions,
    onBeforeHandle: triggerHapticEffect,
  });

  // Takes any string, because the names of accessibility actions arrive as plain strings; unknown
  // ones are dropped.
  const reactWith = useAuthPermission((type: string) => {
    if (isValidReaction(type)) react(type);
  });
  // Vibration and bar are both inside the wrapped function, so neither happens if the wrapper does
  // not run it.
  const open = useAuthPermission((opened: Bar) => {
    triggerHapticEffect();
    setBar(opened);
  });
  // Without an own reaction this sends THUMBS_UP. With one it sends that same type again, which is
  // how it is removed.
  const tap = () => {
    if (isMeant()) reactWith(own ?? ReactionType.THUMBS_UP);
  };
  const close = () => setBar(undefined);

  // Slides are ignored until the bar is open, so nothing can become pending without it. This is
  // why release can call react directly: the permission wrapper was already passed when the bar
  // opened.
  const hover = (slide: Slide) => {
    if (!bar) return;
    const last = pending.current;
    pending.current = updateChoice(last, slide, bar.top);
    // Vibrates once on arriving at a reaction. Further moves on the same one give the same type,
    // and leaving all reactions gives undefined, so both stay silent.
    const type = pending.current?.type;
    if (type && type !== last?.type) triggerHapticEffect();
    setHoveredReaction(type);
  };

  // Runs after taps too, where nothing is pending and only the state is reset. The pending choice
  // has to be cleared, or the next touch would start with it.
  const release = () => {
    if (pending.current) react(pending.current.type);
    pending.current = undefined;
    setHoveredReaction(undefined);
    close();
    setTouched(false);
  };

  return (
    <>
      <View style={isTouched && styles.touched} testID={TEST_IDS.POST.REACTION_CTA}>
        <ReactionTouch
          isChosen={own !== null}
          isOpen={Boolean(bar)}
          label={getReactionLabelFromType(own, t)}
          onChoose={(y) => open({ top: getBarTop(y, top), isMenu: true })}
          onEnd={release}
          onReact={reactWith}
          onRest={(y) => open({ top: getBarTop(y, top), isMenu: false })}
          onSlide={hover}
          onStart={(event) => {
            // Returning true makes this view the touch responder, so a touchable around it is not
            // asked for the same touch.
            begin(event);
            return true;
          }}
          onTap={tap}
          onTouch={() => setTouched(true)}
        >
          <View aria-hidden style={styles.gestureZone} />
          <View aria-hidden>
            <ReactionButtonView
              buttonColor={own ? 'primary' : 'secondary'}
              hideIcon={hideIcon}
              reaction={own}
              size={size}
              textStyle={textStyle}
            />
          </View>
        </ReactionTouch>
      </View>
      {bar && (
        <ReactionBar
          hoveredReaction={hoveredReaction}
          onClose={close}
          onSelect={
            bar.isMenu
              ? (type) => {
                  // Closes first, as no release follows a choice from the menu.
                  close();
                  react(type);
                }
              : undefined
          }
          reactions={parseEntityReactions(entity)}
          top={bar.top}
        />
      )}
    </>
  );
};

const styles = RStyleSheet.create({
  touched: { opacity: 0.7 },
  // Makes the touch area larger, mostly to the right and below.
  gestureZone: { position: 'absolute', top: -5, left: -5, width: '150%', height: '150%' },
});
