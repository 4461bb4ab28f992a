export const topics = {
  commodities: 'Commodities',
  crypto: 'Crypto',
  dividends: 'Dividends',
  earnings: 'Earnings',
  financial_literacy: 'Financial\nliteracy',
  knowledge: 'Knowledge\nexchange',
  net_worth_tracking: 'Net worth\ntracking',
  news: 'News',
  nfts: 'NFTs',
  portfolio_analysis: 'Portfolio\nanalysis',
  technology: 'Technology',
  value_investing: 'Value\ninvesting',
};
