import { CustomActivityType } from '@korvane/gql';
import { useNavigation } from '../../../navigation/use-navigation';
import { usePostCreationContext } from '../post-creation-context';
import type { PostForm } from '../post-form';

const { GENERAL_QUESTION, INVESTMENT_DECISION, OPINION, PORTFOLIO_FEEDBACK } = CustomActivityType;

/** A kind of post with the contents that it needs. */
type Choice =
  | { type: typeof GENERAL_QUESTION; value?: undefined }
  | { type: typeof INVESTMENT_DECISION | typeof OPINION; value: PostForm['securities'] }
  | { type: typeof PORTFOLIO_FEEDBACK; value: PostForm['dashboard'] };

const getFields = (choice: Choice): Partial<PostForm> => {
  switch (choice.type) {
    case PORTFOLIO_FEEDBACK:
      return { dashboard: choice.value };
    case INVESTMENT_DECISION:
    case OPINION:
      return { securities: choice.value };
    default:
      return {};
  }
};

/** Changes the kind of the post, and returns to its text. */
export const useSelectPostType = () => {
  const { post, handleChange } = usePostCreationContext();
  const { goBack } = useNavigation();
  return {
    select(choice: Choice) {
      const isNew = !post.activity?.activity_type;
      handleChange({
        ...(isNew && { dashboard: undefined, securities: [] }),
        ...getFields(choice),
        activity_type: choice.type,
      });
      if (choice.type !== GENERAL_QUESTION) goBack();
    },
  };
};
