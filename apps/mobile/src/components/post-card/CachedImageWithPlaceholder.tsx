import { useRetryWhenOnline } from '@korvane/platform';
import { CachedImage, useTheme } from '@korvane/ui-kit';
import { type ComponentProps, useState } from 'react';
import { useCachedImageWithPlaceholder } from './use-cached-image-with-placeholder';

export type ImageProps = Omit<
  ComponentProps<typeof CachedImage>,
  'source' | 'onLoad' | 'onError' | 'children'
>;

type Props = ImageProps & {
  /** With an empty URI, only the placeholder is shown. */
  source: { uri: string };
  /** False leaves the area empty until the picture is loaded. */
  withPlaceholder?: boolean;
};

/** A picture with a placeholder. A failed picture is loaded again when the network is back. */
export const CachedImageWithPlaceholder = ({
  source,
  withPlaceholder = true,
  style,
  ...props
}: Props) => {
  const { palette } = useTheme();
  const { isLoading, hasError, onLoad, onError } = useCachedImageWithPlaceholder();
  const [attempt, setAttempt] = useState(0);
  useRetryWhenOnline(() => setAttempt(attempt + 1), hasError);
  return (
    <CachedImage
      {...props}
      key={`${attempt} ${source.uri}`}
      onError={onError}
      onLoad={onLoad}
      source={source.uri ? source : undefined}
      style={[
        style,
        isLoading && withPlaceholder && { backgroundColor: palette.iconBackgroundPrimary },
      ]}
    />
  );
};
