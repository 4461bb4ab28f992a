/** The documents that users agree to. All values are translation keys, also the addresses. */
export const DOCUMENTS_OPTIONS = {
  conditions: {
    label: 'settings:conditions',
    url: 'settings:conditions_link',
    shorthand: 'settings:conditions_shorthand',
    description: 'settings:conditions_description',
  },
  privacy: {
    label: 'settings:privacy_policy',
    url: 'settings:privacy_link',
    description: 'settings:privacy_policy_description',
  },
  community_guidelines: {
    label: 'settings:community_guidelines',
    url: 'settings:community_guidelines_link',
    description: 'settings:community_guidelines_description',
  },
} as const;
