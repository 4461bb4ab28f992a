import { createContext, type ReactNode, useContext } from 'react';
import { defaultPost, type PostForm } from './post-form';

export type PostChange = Partial<PostForm> | ((post: PostForm) => Partial<PostForm>);

export interface PostCreation {
  post: PostForm;
  /** Changes the given fields only. */
  handleChange: (change: PostChange) => void;
}

const nothing: PostCreation = { post: defaultPost, handleChange: () => null };

/** The post that is being written, shared by all screens of the composer. */
export const PostCreationContext = createContext(nothing);

type Props = { value?: Partial<PostCreation>; children: ReactNode };

export const PostCreationContextProvider = ({ value, children }: Props) => (
  <PostCreationContext value={{ ...nothing, ...value }}>{children}</PostCreationContext>
);

export const usePostCreationContext = () => useContext(PostCreationContext);
