export const seo = {
  account_title: '{{ name }}{{ name_postfix }}(@{{username}}) perfil de inversor en korvane',
  activity_meta_title: '{{ name }}{{name_postfix}}(@{{ username }}) en korvane',
  benchmarking_description: 'benchmarking_description',
  benchmarking_title: 'Evaluación comparativa en korvane ',
  commodity_instrument: 'Materias primas',
  dashboard_description:
    'Descubra una cartera de inversor de korvane, sus posiciones, dividendos y rendimiento en tiempo real.',
  dashboard_title: 'Cartera de inversor en korvane',
  default_description:
    'Siga sus activos, dividendos, rendimiento y mucho más en tiempo real. Comente operaciones y acciones con la comunidad.',
  default_og_description:
    'Siga todas sus acciones, dividendos, ETFs, criptomonedas y activos alternativos en un solo lugar e interactúe con amigos. Tome decisiones de inversión más inteligentes con korvane.',
  default_og_title: 'korvane | Seguimiento de carteras, Análisis',
  default_title: 'Seguimiento de la cartera en tiempo real',
  derivate: 'Derivar',
  etf: 'ETF',
  etf_search_description:
    'Encuentre los ETFs adecuados de forma rápida y sencilla. Filtre por región, tema o disponibilidad y descuentos en los bancos, o introduzca sus propios términos de búsqueda.',
  etf_search_page_title: 'Búsqueda de ETFs por temas y regiones | filtros inteligentes | korvane',
  explore_description:
    'Encuentre los ETFs y las acciones adecuados de forma rápida y sencilla. Filtre por región, tema o disponibilidad y descuentos en los bancos, o introduzca sus propios términos de búsqueda.',
  explore_title: 'Búsqueda por temas y regiones | filtros inteligentes | korvane',
  explore_topic_description:
    'Filtre por región, tema o disponibilidad y descuentos en los bancos, o introduzca sus propios términos de búsqueda.',
  fund: 'Fondo',
  index: 'Indice',
  instrument_description:
    '{{ name }} {{ category }} ({{ symbol }}): Precio en tiempo real, análisis, rendimiento y debate".',
  instrument_description_crypto:
    '{{ name }} ({{ symbol }})⎥ Precios, análisis, resultados y noticias en tiempo real.',
  instrument_description_etf:
    '{{ name }} ({{ symbol }}): Precio en tiempo real, análisis, rendimiento y debate',
  instrument_description_non_stock:
    '{{ name }} cotización en tiempo real, gráfico de resultados y foro.',
  instrument_description_stock:
    '{{ name }} cotización en tiempo real, gráfico de resultados y foro.',
  instrument_title: '{{ name }} {{ category }} ({{ ticker }}) ⎥ {{ symbol }} ⎥ Precio y debate',
  instrument_title_crypto: '{{ name }} ({{ ticker }}) ⎥ {{ symbol }} ⎥ Precio y debate',
  instrument_title_etf: '{{ name }} ({{ ticker }}) ⎥ {{ symbol }} ⎥ Precio',
  instrument_title_non_stock: '{{ name }} | {{ symbol }}',
  instrument_title_stock: '{{ name }} stock | {{ symbol }}',
  invite_friend_title: 'Seguimiento de la cartera en tiempo real',
  learn_description:
    'Invertir puede ser complicado y aburrido. korvane Learn ofrece artículos interesantes y actuales, tanto para principiantes como para profesionales de la inversión, que hacen divertida la educación financiera.',
  learn_title: 'Finanzas sencillas, comprensibles y entretenidas: korvane Learn',
  markets_description:
    'Descubra la lista de vigilancia de un inversor de Korvane y vea qué activos conviene seguir.',
  markets_meta_title: 'Lista de vigilancia en korvane',
  markets_meta_title_with_name: "{{name}}'s (@{{ username }}) Lista de vigilancia en korvane",
  markets_page_title: 'Lista de vigilancia | korvane',
  not_found: 'No se ha encontrado',
  stock: 'Stock',
};
