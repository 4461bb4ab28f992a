import { getRefusalText } from '@korvane/profile';
import { type QueryClient, useQueryClient } from '@korvane/query';
import { Logger, Toast, useOneAtATime, withBusy } from '@korvane/utils';
import { useState } from 'react';
import { useNavigation } from '../../navigation/use-navigation';

type Options<Value> = {
  value: Value;
  handleSubmit: (client: QueryClient, value: Value) => Promise<unknown>;
};

/** The state of a moderator's edit. The screen closes only after the change was saved. */
export const useEditEntity = <Value>({ handleSubmit, value: original }: Options<Value>) => {
  const client = useQueryClient();
  const { goBack, ifStillHere } = useNavigation();
  const [value, setValue] = useState(original);
  const [loading, setLoading] = useState(false);
  const alone = useOneAtATime();

  const send = async () => {
    try {
      await withBusy(setLoading, () => handleSubmit(client, value));
      ifStillHere(() => goBack())();
    } catch (error) {
      Logger.error(error);
      Toast.error({ text: getRefusalText(error) });
    }
  };
  return { value, loading, handleChange: setValue, onSubmit: () => alone(send) };
};
