/*
 * Lists the inputs that the sandbox accepts for the current broker and step, and hands a pressed
 * one to the form through onPick. The answer of the server covers a whole broker and is grouped by
 * step, so a change of either loads it again. Nothing is drawn until a list with entries has
 * arrived.
 */
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { Logger } from '@korvane/utils';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { GRAPHQL_URL, IS_API_LOCAL } from '../../utils/config';
import { usePage } from '../page-context';

type Typed = Partial<Record<string, string>>;
type Way = { typed: Typed; meaning: string };

const HEADLINE = 'The sandbox plays this broker, and refuses all but these:';

type Props = { step: 'login' | 'code'; onPick(typed: Typed): void };

/** For development: the inputs that the sandbox accepts. A press on one fills in the form. */
export const BrokerWays = (props: Props) => IS_API_LOCAL && <Ways {...props} />;

/**
 * A component of its own, so that its hooks and its request run only where BrokerWays renders it.
 */
const Ways = ({ step, onPick }: Props) => {
  const styles = useStyles();
  const { broker } = usePage();
  const [ways, setWays] = useState<Way[]>([]);
  useEffect(() => {
    // A rejected request or unreadable JSON goes to the log, and the list stays as it was.
    fetchWays(broker, step).then(setWays, Logger.error);
  }, [broker, step]);

  if (ways.length === 0) return null;
  return (
    <View style={styles.ways}>
      <Typography color="secondary" size="medium">
        {HEADLINE}
      </Typography>
      {ways.map(({ typed, meaning }) => (
        <Touchable key={meaning} onPress={() => onPick(typed)} role="button" style={styles.way}>
          <Typography size="medium" weight="bold">
            {Object.values(typed).join(' · ')}
          </Typography>
          <Typography color="secondary" size="medium">
            {meaning}
          </Typography>
        </Touchable>
      ))}
    </View>
  );
};

const fetchWays = async (broker: string, step: string): Promise<Way[]> => {
  // The leading slash replaces the path of GRAPHQL_URL and keeps its origin. The encoding keeps a
  // slash in the broker's name from adding a path segment.
  const address = new URL(`/broker-ways/${encodeURIComponent(broker)}`, GRAPHQL_URL);
  const response = await fetch(address.href);
  const ways: Record<string, Way[]> = response.ok ? JSON.parse(await response.text()) : {};
  // A step without an entry gives an empty list, and so does an error status, which leaves the
  // object above empty.
  return ways[step] ?? [];
};

const useStyles = createDynamicStyles(({ palette }) => ({
  ways: { gap: 8 },
  way: { padding: 12, borderRadius: 8, backgroundColor: palette.portfolioImportFeatureBackground },
}));
