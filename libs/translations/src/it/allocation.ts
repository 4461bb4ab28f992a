export const allocation = {
  assets: 'Attività',
  assets_explanation:
    'Attività mostra la suddivisione del portafoglio in diverse classi di attività, tra cui titoli, obbligazioni, liquidità, criptovalute e immobili.',
  countries: 'Paesi',
  countries_explanation:
    "Paesi mostra la ripartizione del portafoglio per paese. L'ubicazione della sede centrale della società viene utilizzata per identificare il paese corretto in cui si trova una particolare società o azione di un ETF.",
  currencies: 'Valute',
  currencies_explanation:
    'Per valute si intendono i diversi tipi di valute in cui è possibile effettuare gli investimenti.\nPer le azioni utilizziamo la valuta della borsa nazionale, mentre per le altre classi di attività utilizziamo la valuta del titolo sottostante.',
  positions: 'Posizioni',
  region_africa_middle_east: 'Africa Medio Oriente',
  region_asia_developed: 'Asia Sviluppata',
  region_asia_emerging: 'Asia emergente',
  region_australasia: 'Australasia',
  region_europe_developed: 'Europa Sviluppata ',
  region_europe_emerging: 'Europa emergente',
  region_japan: 'Giappone',
  region_latin_america: 'America Latina',
  region_north_america: 'Nord America ',
  region_one: 'Regioni ',
  region_other: 'Altro',
  region_united_kingdom: 'Regno Unito',
  regions: 'Regioni',
  regions_explanation:
    "Regioni mostra la ripartizione del portafoglio per regione. La classificazione Morningstar viene utilizzata per classificare gli asset ai fini dell'asset allocation.",
  sectors: 'Settori',
  sectors_explanation:
    "I settori rappresentano diversi segmenti dell'economia, come la tecnologia, la sanità, i servizi finanziari, i beni di consumo discrezionali o l'energia. Gli investitori possono selezionare settori specifici in base alla loro strategia d'investimento o alla loro valutazione dei vari settori.\nLa classificazione viene effettuata in base all'allocazione settoriale di TRBC.",
  types: 'Tipo',
  types_explanation:
    'Il tipo mostra la suddivisione del portafoglio in diversi tipi di attività, tra cui azioni, ETF, liquidità, criptovalute e immobili.',
  region_many: 'Altro',
};
