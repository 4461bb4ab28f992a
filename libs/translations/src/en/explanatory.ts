export const explanatory = {
  all_investments_description:
    'Smart financial decisions start with a secure overview of your assets.',
  all_investments_headline: 'All your investments in one place',
  better_together_description: 'Join other investors on their way to financial freedom.',
  better_together_headline: 'Investing is better together',
  more_insights_description:
    'Get deep insights into your portfolio. From dividends to asset allocation - everything is covered.',
  more_insights_headline: 'More insights',
  push_notifications_description:
    'Stay up to date with the community and keep track of your portfolio.',
  push_notifications_headline: 'Allow push notifications',
  stay_ahead_description:
    'Track your portfolio and your dividends and get involved in the community.',
  stay_ahead_headline: 'Stay ahead of\nthe curve',
};
