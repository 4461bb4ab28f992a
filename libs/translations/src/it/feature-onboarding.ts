export const featureOnboarding = {
  lets_go: 'Andiamo!',
  next: 'Avanti',
  portfolio_description_0:
    "Ti forniamo una rapida guida su come ottenere il massimo dall'esperienza di korvane.",
  portfolio_description_1:
    'Importa tutti i tuoi portafogli e korvane creerà una panoramica aggregata di tutti i tuoi investimenti.',
  portfolio_description_2:
    "Fai clic sul pulsante blu per aggiungere un'attività a un portafoglio esistente o per crearne uno nuovo.",
  portfolio_description_3:
    'Premi mostra di più sulle componenti per ottenere approfondimenti e analisi avanzate.',
  portfolio_description_4:
    "Modificare o eliminare le transazioni strisciando verso sinistra o toccandole nell'elenco delle transazioni.",
  portfolio_title_0: 'Evviva! Hai creato il tuoi primo Portfolio!',
  portfolio_title_1: 'Conti aggregati',
  portfolio_title_2: 'Aggiungere qualsiasi risorsa',
  portfolio_title_3: 'Approfondimenti degli esperti',
  portfolio_title_4: 'Modifica le transazioni',
  post_creation_description_0: 'Condividi qualsiasi transazione e impara insieme alla comunità.',
  post_creation_description_1:
    'Ottieni un feedback da investitori esperti o ispirati gli altri per il tuo portafoglio.',
  post_creation_description_2:
    'Aggiungi un hashtag o collegate il vostro post a una risorsa specifica tramite una menzione ($).',
  post_creation_title_0: 'Aggiungi una transazione al tuo post',
  post_creation_title_1: 'Condividi il tuo portafoglio',
  post_creation_title_2: 'Aumentare la portata del vostro post',
  start: 'Inizio',
};
