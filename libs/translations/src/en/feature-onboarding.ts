export const featureOnboarding = {
  lets_go: 'Let’s go!',
  next: 'Next',
  portfolio_description_0:
    'Let us give you a quick guide on how to get the most out of your korvane experience.',
  portfolio_description_1:
    'Import all your portfolios and korvane will create one aggregated overview about all your investments.',
  portfolio_description_2:
    'Click the blue button to add an asset to an existing portfolio or to create a new one.',
  portfolio_description_3: 'Press show more on components to get advanced insights and analytics.',
  portfolio_description_4:
    'Edit or delete transaction by swiping left or tapping on them in the transaction list.',
  portfolio_title_0: 'Hello! Welcome to your Portfolio!',
  portfolio_title_1: 'Aggregated accounts',
  portfolio_title_2: 'Add any asset',
  portfolio_title_3: 'Expert insights',
  portfolio_title_4: 'Edit transactions',
  post_creation_description_0: 'Share any trade and learn together with the community.',
  post_creation_description_1:
    'Get feedback from experienced investors or inspire others with your portfolio.',
  post_creation_description_2:
    'Add a hashtag or link your post to a specific asset via a mention ($).',
  post_creation_title_0: 'Add a trade to your post',
  post_creation_title_1: 'Share your  portfolio',
  post_creation_title_2: 'Increase the reach of your post',
  start: 'Start',
};
