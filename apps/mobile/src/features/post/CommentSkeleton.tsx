import { RStyleSheet } from '@korvane/ui-kit';
import { type ColorValue, View } from 'react-native';
import {
  AVATAR_MARGIN_RIGHT,
  NESTED_AVATAR_MARGIN_RIGHT,
  NESTED_AVATAR_SIZE,
  NESTED_MARGIN,
  ROOT_AVATAR_SIZE,
  THREAD_INDICATOR_SIZE,
} from '../../components/comments/sizes';
import { SkeletonBar } from '../../controls/SkeletonBar';

type Props = { color: ColorValue; isNested?: boolean };

/** The outline of a comment, or of an answer with the line that connects it. */
export const CommentSkeleton = ({ color, isNested = false }: Props) => {
  const avatar = isNested ? NESTED_AVATAR_SIZE : ROOT_AVATAR_SIZE;
  return (
    <View style={[styles.row, isNested ? styles.nested : styles.root]}>
      {isNested && <View style={[styles.hook, { borderColor: color }]} />}
      <SkeletonBar color={color} height={avatar} width={avatar} />
      <View style={styles.column}>
        <View style={styles.bubble}>
          <View style={[styles.background, FAINT, { backgroundColor: color }]} />
          <View style={styles.name}>
            <SkeletonBar color={color} height={12} width={70} />
            <SkeletonBar color={color} height={12} width={40} />
          </View>
          {TEXT.map((width, line) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the list is constant
            <SkeletonBar color={color} height={12} key={line} width={width} />
          ))}
        </View>
        <View style={styles.footer}>
          {[40, 18, 40].map((width, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the list is constant
            <SkeletonBar color={color} height={18} key={place} width={width} />
          ))}
        </View>
      </View>
    </View>
  );
};

const TEXT = [212, 212, 159, 118];

/** Not in the style sheet, because that would scale the opacity like a length. */
const FAINT = { opacity: 0.3 };

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', marginTop: 16 },
  root: { gap: AVATAR_MARGIN_RIGHT },
  nested: { gap: NESTED_AVATAR_MARGIN_RIGHT, marginLeft: NESTED_MARGIN },
  // The line from the avatar of the first comment down to this answer.
  hook: {
    position: 'absolute',
    top: -130,
    left: ROOT_AVATAR_SIZE / 2 - NESTED_MARGIN - THREAD_INDICATOR_SIZE / 2,
    width: 28,
    height: 130 + NESTED_AVATAR_SIZE / 2,
    borderLeftWidth: THREAD_INDICATOR_SIZE,
    borderBottomWidth: THREAD_INDICATOR_SIZE,
    borderBottomLeftRadius: 8,
  },
  column: { flex: 1, gap: 8 },
  bubble: { gap: 8, height: 124, padding: 8, borderRadius: 6, overflow: 'hidden' },
  background: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  name: { flexDirection: 'row', gap: 4 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
