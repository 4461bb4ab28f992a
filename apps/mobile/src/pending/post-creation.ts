/** What the form for a new post starts with. */
export const defaultPost = {
  access_type: 'PUBLIC',
  activity_type: 'GENERAL_QUESTION',
  reposted: null,
  description: '',
  securities: [] as object[],
  dashboard: undefined as object | undefined,
  attachments: [] as object[],
  description_delta: { ops: [] as object[] },
  preview_links: [] as object[],
  preview_urls: [] as string[],
  transaction: null as object | null,
};

export type PostForm = typeof defaultPost;
