export const seo = {
  account_title: '{{ name }}{{ name_postfix }}(@{{username}}) perfil de investidor no korvane',
  activity_meta_title: '{{ name }}{{name_postfix}}(@{{ username }}) no korvane',
  benchmarking_description: 'descrição da avaliação comparativa',
  benchmarking_title: 'Avaliação comparativa na korvane ',
  commodity_instrument: 'Produtos de base',
  dashboard_description:
    'Veja a carteira de um investidor korvane, as suas posições, os seus dividendos e o seu desempenho em tempo real.',
  dashboard_title: 'Carteira de investidor no korvane',
  default_description:
    'Acompanhe os seus activos, dividendos, desempenho e muito mais em tempo real. Debata transacções e acções com a comunidade.',
  default_og_description:
    'Acompanhe todas as suas acções, dividendos, ETFs, criptomoedas e activos alternativos num único local e interaja com amigos. Tome decisões de investimento mais inteligentes com o korvane.',
  default_og_title: 'korvane | Portfolio Tracker, Análise',
  default_title: 'Seguimento da carteira em tempo real',
  derivate: 'Derivar',
  etf: 'ETF',
  etf_search_description:
    'Encontre os ETFs certos de forma rápida e fácil. Filtre por região, tema ou disponibilidade e descontos nos bancos ou introduza termos de pesquisa individuais.',
  etf_search_page_title: 'Pesquisa de ETFs por temas e regiões | filtros inteligentes | korvane',
  explore_description:
    'Encontre os ETFs e as acções certos de forma rápida e fácil. Filtre por região, tema ou disponibilidade e descontos nos bancos ou introduza termos de pesquisa individuais.',
  explore_title: 'Pesquisa por temas e regiões | filtros inteligentes | korvane',
  explore_topic_description:
    'Filtre por região, tema ou disponibilidade e descontos nos bancos ou introduza termos de pesquisa individuais.',
  fund: 'Fundo',
  index: 'Indice',
  instrument_description:
    '{{ name }} {{ category }} ({{ symbol }}): Preço, análise, desempenho e discussão em tempo real".',
  instrument_description_crypto:
    '{{ name }} ({{ symbol }})⎥ Preço, análise, desempenho e notícias em tempo real',
  instrument_description_etf:
    '{{ name }} ({{ symbol }}): Preço, análise, desempenho e discussão em tempo real',
  instrument_description_non_stock:
    '{{ name }} preço em tempo real, gráfico de desempenho e fórum.',
  instrument_description_stock:
    '{{ name }} preço das acções em tempo real, gráfico de desempenho e fórum.',
  instrument_title: '{{ name }} {{ category }} ({{ ticker }}) ⎥ {{ symbol }} ⎥ Preço e discussão',
  instrument_title_crypto: '{{ name }} ({{ ticker }}) ⎥ {{ symbol }} ⎥ Preço e discussão',
  instrument_title_etf: '{{ name }} ({{ ticker }}) ⎥ {{ symbol }} ⎥ Preço',
  instrument_title_non_stock: '{{ name }} | {{ symbol }}',
  instrument_title_stock: '{{ name }} stock {{ symbol }}',
  invite_friend_title: 'Seguimento da carteira em tempo real',
  learn_description:
    'Investir pode ser complicado e aborrecido. O korvane Learn tem artigos interessantes e atuais, para principiantes e profissionais do investimento, que tornam a educação financeira divertida.',
  learn_title: 'Finanças simples, compreensíveis e divertidas: korvane Learn',
  markets_description:
    'Veja a lista de observação de um investidor korvane e descubra que activos merecem atenção.',
  markets_meta_title: 'Lista de observação no korvane',
  markets_meta_title_with_name: "{{name}}'s (@{{ username }}) Lista de observação no korvane",
  markets_page_title: 'Lista de observação | korvane',
  not_found: 'Não encontrado',
  stock: 'Estoque',
};
