import { type ActivityFragment, isActivityAnAdCampaign } from '@korvane/activities';
import { RStyleSheet } from '@korvane/ui-kit';
import { type ComponentProps, useLayoutEffect } from 'react';
import { PostHeader } from '../../components/post-card/PostHeader';
import { useNavigation } from '../../navigation/use-navigation';
import { AdPageHeader } from './AdPageHeader';
import { PostPageHeader } from './PostPageHeader';

/** Shows the author of the post in the screen's header. */
export const usePostDetailsHeader = (activity: ActivityFragment | null | undefined) => {
  const { setOptions } = useNavigation();
  useLayoutEffect(() => {
    setOptions({
      header: (props: ComponentProps<typeof PostPageHeader>) => (
        <PostPageHeader {...props}>
          {activity && isActivityAnAdCampaign(activity) && (
            <AdPageHeader activity={activity} style={styles.post} />
          )}
          {activity && !isActivityAnAdCampaign(activity) && (
            <PostHeader activity={activity} isTitle style={styles.post} withInfo={false} />
          )}
        </PostPageHeader>
      ),
    });
  }, [activity, setOptions]);
};

const styles = RStyleSheet.create({ post: { flex: 1, marginBottom: 0, marginLeft: 16 } });
