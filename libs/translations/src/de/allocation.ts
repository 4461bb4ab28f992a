export const allocation = {
  assets: 'Anlageklassen',
  assets_explanation:
    'Anlageklassen zeigt Dir eine Aufschlüsselung Deines Portfolios in verschiedene Kategorien, darunter Wertpapiere, Anleihen, Bargeld, Kryptowährungen, und Immobilien.',
  countries: 'Länder',
  countries_explanation:
    'Länder zeigt Dir eine Aufschlüsselung Deines Portfolios nach Ländern. Der Sitz der Hauptverwaltung des Unternehmens wird verwendet, um das richtige Land zu identifizieren, in dem ein bestimmtes Unternehmen oder eine Aktie eines ETFs ansässig ist.',
  currencies: 'Währungen',
  currencies_explanation:
    'Währungen beziehen sich auf die verschiedenen Arten von Währungen, in denen Anlagen getätigt werden können.\nWir verwenden die Währung der Heimatbörse bei Aktien, sowie die Währung der zugrunde liegenden Aktie bei anderen Anlageklassen.',
  positions: 'Positionen',
  region_africa_middle_east: 'Afrika und Naher Osten',
  region_asia_developed: 'Asien Entwickelt',
  region_asia_emerging: 'Asia Emerging',
  region_australasia: 'Australasien',
  region_europe_developed: 'Europa Entwickelt',
  region_europe_emerging: 'Europa Schwellenländer',
  region_japan: 'Japan',
  region_latin_america: 'Lateinamerika',
  region_north_america: 'Nordamerika',
  region_one: 'Regionen',
  region_other: 'Andere',
  region_united_kingdom: 'Vereinigtes Königreich',
  regions: 'Regionen',
  regions_explanation:
    'Regionen zeigt Dir eine Aufschlüsselung Deines Portfolios nach Regionen. Die Morningstar-Klassifizierung wird verwendet, um die Vermögenswerte zum Zweck der Vermögensaufteilung zu kategorisieren.',
  sectors: 'Sektoren',
  sectors_explanation:
    'Sektoren stehen für verschiedene Segmente der Wirtschaft, wie Technologie, Gesundheitswesen, Finanzdienstleistungen, Konsumgüter oder Energie. Anleger können je nach Anlagestrategie oder ihrer Einschätzung der verschiedenen Branchen bestimmte Sektoren auswählen.\nDie Klassifizierung geschieht nach TRBC-Branchenallokation.',
  types: 'Typ',
  types_explanation:
    'Typ zeigt eine Aufschlüsselung Deines Portfolios in verschiedene Vermögensarten, darunter Aktien, ETFs, Bargeld, Kryptowährungen, und Immobilien.',
};
