/*
 * Draws one comment of a post's page and, when it was answered, a link that opens the answers on a
 * screen of their own. The comment itself decides what appears: its profile whether there is a row
 * at all, its child count whether the connecting line and the link are drawn.
 */
import { useRelations } from '@korvane/profile';
import { RStyleSheet } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import {
  CommentContainer,
  type CommentContainerProps,
} from '../../components/comments/CommentContainer';
import { NESTED_MARGIN } from '../../components/comments/sizes';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { ShowMoreComments } from './ShowMoreComments';
import { getRowId } from './show-comment';

type Props = CommentContainerProps & { style?: StyleProp<ViewStyle> };

/** A comment on a post, with a link to its answers. */
export const CommentWithChildren = ({ comment, style, ...props }: Props) => {
  const { push } = useNavigation();
  const { isHardBlocked } = useRelations(comment.profile ?? undefined);
  // Stands below the hooks, which React must call in the same order on each render. The row's
  // margin disappears too, since `style` belongs to the view below.
  if (isHardBlocked) return null;
  // The comment becomes the parent of the thread that opens: one with ID 7 and three answers leads
  // to `parent: 7`.
  const { activity: code, count_children, id: parent } = comment;
  const isAnswered = count_children > 0;
  return (
    <View id={getRowId(comment.id)} style={style}>
      <CommentContainer {...props} comment={comment} withThreadIndicator={isAnswered} />
      {isAnswered && (
        <ShowMoreComments
          count={count_children}
          onPress={() => push(ROUTE.SHARED_ROUTES.ACTIVITY.THREAD, { code, parent })}
          style={styles.link}
          text="profile:show_answer"
        />
      )}
    </View>
  );
};

const styles = RStyleSheet.create({ link: { marginLeft: NESTED_MARGIN, paddingTop: 8 } });
