/*
 * Shows the reactions in a transparent modal, at a height that the caller has worked out. It has
 * two modes, decided by whether a selection handler is given. With one, each reaction is a button
 * and a backdrop closes the bar; without one, the bar only displays which reaction the finger is
 * on, and the caller tracks the finger itself.
 */
import type { ReactionType } from '@korvane/activities';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles } from '@korvane/ui-kit';
import { Modal, View } from 'react-native';
import { SHADOWS } from '../../controls/page-layout';
import { useLayer } from '../../controls/use-layer';
import { TEST_IDS } from '../../test-ids';
import { AnimatedReaction } from './AnimatedReaction';
import type { parseEntityReactions } from './parse-entity-reactions';
import { useMenuKeys } from './use-menu-keys';

type Props = {
  reactions: ReturnType<typeof parseEntityReactions>;
  /** Vertical position on the screen. */
  top: number;
  hoveredReaction?: ReactionType;
  /** Makes the reactions buttons. Left out while a finger slides over the bar. */
  onSelect?: (reaction: ReactionType) => void;
  onClose: () => void;
};

/** All reactions in a row, above everything else. Mounted only while it is open. */
export const ReactionBar = ({ reactions, top, hoveredReaction, onSelect, onClose }: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  // The hook is told whether the bar is a menu, because there is nothing to press while a finger
  // slides.
  const menu = useMenuKeys(Boolean(onSelect));
  useLayer(onClose);
  return (
    <Modal onRequestClose={onClose} statusBarTranslucent transparent visible>
      {onSelect && <View onPointerDown={onClose} style={styles.backdrop} />}
      <View style={[styles.wrapper, { top }]} testID={TEST_IDS.ACTIVITY.REACTIONS}>
        <View {...menu} aria-label={t('reactions:react')} style={styles.bar}>
          {reactions.map((reaction, index) => (
            <AnimatedReaction
              {...reaction}
              countReactions={reactions.length}
              index={index}
              isActive={hoveredReaction === reaction.key}
              key={reaction.key}
              onPress={onSelect && (() => onSelect(reaction.key))}
            />
          ))}
        </View>
      </View>
    </Modal>
  );
};

/**
 * The backdrop fills the modal and is rendered before the wrapper, so a press on a reaction lands
 * on the reaction and not on the backdrop.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  backdrop: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
  wrapper: { position: 'absolute', width: '100%', zIndex: 100, alignItems: 'center' },
  bar: {
    ...SHADOWS.HIGH,
    flexDirection: 'row',
    borderWidth: 3,
    borderRadius: 100,
    borderColor: palette.reactionsBarBorder,
    backgroundColor: palette.legacyWidgetBackground,
  },
}));
