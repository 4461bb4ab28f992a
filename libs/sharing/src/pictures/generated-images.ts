import { ClientAuth } from '@korvane/auth';
import { makeVar, useReactiveVar } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { useLayoutEffect } from 'react';
import type { SetProgress } from './fetch-pictures';

interface Tools {
  setProgress: SetProgress;
  setError: (message: string | null) => void;
}

interface ImageSource<Image> {
  /** The portfolio that the pictures show. Pictures of another one are never shown. */
  owner?: string;
  /** Values that change the pictures, such as language, currency and period. */
  inputs: readonly unknown[];
  /** Resolves to the pictures, or to undefined if there is nothing to fetch. */
  fetch: (tools: Tools) => Promise<readonly Image[] | undefined>;
}

interface Options<Image, Input> {
  /** Whether pictures can be fetched more than once. */
  canRefetch: boolean;
  /** Returns a function that tells whether the pictures may be fetched now. */
  useFetchAllowed?: () => () => boolean;
  useFetchGeneratedImages: (input: Input) => ImageSource<Image>;
}

interface State<Image> {
  list: readonly Image[];
  owner?: string;
  fetched: boolean;
  fetching: boolean;
  /** From 0 to 1. */
  progress: number;
  error: string | null;
}

const useAlwaysAllowed = () => () => true;

/**
 * Creates the hooks for one kind of pictures. All screens share the pictures until the application
 * is closed or another user signs in.
 */
export const createGeneratedImagesHooks = <Image, Input = void>({
  canRefetch,
  useFetchAllowed = useAlwaysAllowed,
  useFetchGeneratedImages,
}: Options<Image, Input>) => {
  const family = createFamily<Image>(canRefetch);
  return {
    /** Returns a function that fetches the pictures if `useFetchAllowed` permits it. */
    useTryGetGeneratedImages: (input: Input) => {
      const source = useFetchGeneratedImages(input);
      const isAllowed = useFetchAllowed();
      return async () => {
        if (isAllowed()) await family.load(source);
      };
    },

    /**
     * Returns the pictures. They are fetched when a screen shows them, and when their inputs
     * change.
     */
    useGeneratedImagesList: (input: Input) => {
      const source = useFetchGeneratedImages(input);
      const isAllowed = useFetchAllowed();
      const { error, fetching, list, owner, progress } = useReactiveVar(family.state);
      // A layout effect, so that the screen never shows an empty list before the loading state.
      // biome-ignore lint/correctness/useExhaustiveDependencies: the key stands for the source
      useLayoutEffect(() => {
        if (isAllowed()) family.load(source);
      }, [getKey(source)]);
      return {
        list: owner === source.owner ? list : [],
        loading: fetching,
        progress,
        error,
        reload: () => family.load(source),
      };
    },
  };
};

const getKey = ({ owner, inputs }: Pick<ImageSource<unknown>, 'inputs' | 'owner'>) =>
  JSON.stringify([owner, inputs]);

const createFamily = <Image>(canRefetch: boolean) => {
  const initial: State<Image> = {
    list: [],
    fetched: false,
    fetching: false,
    progress: 0,
    error: null,
  };
  const state = makeVar(initial);
  const update = (change: Partial<State<Image>>) => state({ ...state(), ...change });
  /** The newest request. Results of older ones are ignored. */
  let current: { key: string } | undefined;
  let session = ClientAuth.getToken();

  ClientAuth.on('state-changed', () => {
    if (ClientAuth.getToken() === session) return;
    session = ClientAuth.getToken();
    current = undefined;
    state(initial);
  });

  const load = async ({ owner, inputs, fetch }: ImageSource<Image>) => {
    const load = { key: getKey({ owner, inputs }) };
    if (current?.key === load.key || (state().fetched && !canRefetch)) return;
    current = load;
    const change = (next: Partial<State<Image>>) => {
      if (current === load) update(next);
    };
    change({ fetching: true });
    try {
      const list = await fetch({
        setProgress: (next) =>
          change({ progress: typeof next === 'function' ? next(state().progress) : next }),
        setError: (error) => change({ error }),
      });
      if (list) change({ list, owner });
    } catch (error) {
      if (current === load) Logger.error(error);
    }
    change({ fetching: false, fetched: true });
    if (current === load) current = undefined;
  };

  return { state, load };
};
