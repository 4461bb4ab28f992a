export const seo = {
  account_title: '{{ name }}{{ name_postfix }}(@{{username}}) investor profile on korvane',
  activity_meta_title: '{{ name }}{{name_postfix}}(@{{ username }}) on korvane',
  benchmarking_description: 'benchmarking_description',
  benchmarking_title: 'Benchmarking on korvane ',
  commodity_instrument: 'Commodity',
  dashboard_description:
    'Check out a korvane investor portfolio, its positions, dividends and real-time performance.',
  dashboard_title: 'Investor portfolio on korvane',
  default_description:
    'Track your assets, dividends, performance and more in real-time. Discuss trades and stocks with the community.',
  default_og_description:
    'Track all your stocks, dividends, ETFs, cryptos and alternative assets in one place and interact with friends. Make smarter investment decisions with korvane.',
  default_og_title: 'korvane | Portfolio Tracker, Analysis & Community',
  default_title: 'Real-time Portfolio Tracker',
  derivate: 'Derivate',
  etf: 'ETF',
  etf_search_description:
    'Find the right ETFs quickly and easily. Filter by region, theme or availability and discounts at banks or enter individual search terms.',
  etf_search_page_title: 'ETF Search by themes and regions | intelligent filters | korvane',
  explore_description:
    'Find the right ETFs and Stocks quickly and easily. Filter by region, theme or availability and discounts at banks or enter individual search terms.',
  explore_title: 'Search by themes and regions | intelligent filters | korvane',
  explore_topic_description:
    'Filter by region, theme or availability and discounts at banks or enter individual search terms.',
  fund: 'Fund',
  index: 'Indice',
  instrument_description:
    '{{ name }} {{ category }} ({{ symbol }}): Real-time price, analytics, performance and discussion."',
  instrument_description_crypto:
    '{{ name }} ({{ symbol }})⎥ Realtime price, analytics, performance and news',
  instrument_description_etf:
    '{{ name }} ({{ symbol }}): Real-time price, analytics, performance and discussion',
  instrument_description_non_stock: '{{ name }} real-time price, performance chart and forum.',
  instrument_description_stock: '{{ name }} stock real-time price, performance chart and forum.',
  instrument_title:
    '{{ name }} {{ category }} ({{ ticker }}) ⎥ {{ symbol }} ⎥ Price and discussion',
  instrument_title_crypto: '{{ name }} ({{ ticker }}) ⎥ {{ symbol }} ⎥ Price & Discussion',
  instrument_title_etf: '{{ name }} ({{ ticker }}) ⎥ {{ symbol }} ⎥ Price & Discussion',
  instrument_title_non_stock: '{{ name }} | {{ symbol }}',
  instrument_title_stock: '{{ name }} stock | {{ symbol }}',
  invite_friend_title: 'Real-time Portfolio Tracker',
  learn_description:
    'Investing can be complicated and boring. korvane Learn has exciting and up-to-date articles for both beginners and investment professionals that make financial education fun.',
  learn_title: 'Finance simple, understandable and entertaining: korvane Learn',
  markets_description:
    "Check out a korvane investor's watchlist and see which assets to watch out for.",
  markets_meta_title: 'Watchlist on korvane',
  markets_meta_title_with_name: "{{name}}'s (@{{ username }}) Watchlist on korvane",
  markets_page_title: 'Watchlist | korvane',
  not_found: 'Not Found',
  stock: 'Stock',
};
