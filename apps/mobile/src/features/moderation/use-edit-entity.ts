import { getRefusalText } from '@korvane/profile';
import { type QueryClient, useQueryClient } from '@korvane/query';
import { Logger, Toast, useOneAtATime, withBusy } from '@korvane/utils';
import { isEqual } from 'es-toolkit/predicate';
import { useRef, useState } from 'react';
import { useNewest } from '../../hooks/use-newest';
import { useReplaceQuestion } from '../../hooks/use-replace-question';
import { useNavigation } from '../../navigation/use-navigation';

type Options<Entity, Text> = {
  /** What the previous screen has shown. */
  entity: Entity;
  /** Loads what the server has now. */
  load: (client: QueryClient) => Promise<Entity | null | undefined>;
  getText: (entity: Entity) => Text;
  /** Called with a newer text for a field that doesn't show `value`. */
  showText?: (text: Text) => void;
  /** Waits for the last changes of such a field. */
  finish?: () => Promise<unknown>;
  /** Returns the text as the server will store it. */
  tidy: (text: Text) => Text;
  /** Sends a changed text. */
  saveText: (client: QueryClient, text: Text) => Promise<unknown>;
  /** Saves what else can be changed, after the text. */
  saveRest?: (client: QueryClient) => Promise<unknown>;
};

/**
 * The state of a moderator's edit. It begins with the newest text, sends only a changed one, and asks
 * before it replaces what others have written meanwhile. The screen closes once all is saved.
 */
export const useEditEntity = <Entity, Text>({
  entity,
  finish,
  getText,
  load,
  saveRest,
  saveText,
  showText,
  tidy,
}: Options<Entity, Text>) => {
  const client = useQueryClient();
  const { goBack, ifStillHere } = useNavigation();
  const [newest, setNewest] = useState(entity);
  const [value, setValue] = useState(() => getText(entity));
  const [loading, setLoading] = useState(false);
  const alone = useOneAtATime();
  /** The text before the moderator has changed it. */
  const original = useRef(value);
  /** Also contains changes that arrive while `finish` waits for them. */
  const latest = useRef(value);
  /** The server may have stored this text although its answer was lost. */
  const sent = useRef<Text>(undefined);

  const handleChange = (text: Text) => {
    latest.current = text;
    setValue(text);
  };
  useNewest(
    () => load(client),
    (loaded) => {
      setNewest(loaded);
      const text = getText(loaded);
      const isChanged = !isEqual(latest.current, original.current);
      // The same text isn't shown again: the editor may contain a letter that it hasn't reported yet.
      if (loading || isChanged || isEqual(text, original.current)) return;
      original.current = text;
      handleChange(text);
      showText?.(text);
    },
  );

  const save = async (isReplacing: boolean) => {
    await finish?.();
    const written = latest.current;
    if (sent.current !== undefined || !isEqual(written, original.current)) {
      const text = tidy(written);
      const current = getText((await load(client)) ?? newest);
      const isKnown = [original.current, sent.current, text].some((one) => isEqual(one, current));
      if (!isKnown && !isReplacing) return ask();
      sent.current = text;
      if (!isEqual(text, current)) await saveText(client, text);
    }
    await saveRest?.(client);
    // The moderator may have written more in the meantime, which the next save will send.
    if (isEqual(latest.current, written)) ifStillHere(() => goBack())();
  };
  const onSubmit = (isReplacing = false) =>
    alone(() =>
      withBusy(setLoading, () => save(isReplacing)).catch((error) => {
        Logger.error(error);
        Toast.error({ text: getRefusalText(error) });
      }),
    );
  const [question, ask] = useReplaceQuestion({ accept: () => onSubmit(true) });
  return { handleChange, loading, newest, onSubmit: () => onSubmit(), question, value };
};
