export const errors = {
  offline: 'Nessuna connessione a Internet',
  offline_description: "Devi essere connesso a Internet per usare l'app korvane",
  online: 'Connessione ripristinata',
  social_login: "Si è verificato un errore durante l'accesso. Riprova.",
  storage_failed:
    "Korvane non può salvare nulla su questo dispositivo. Forse la memoria è piena. Se chiudi o ricarichi l'app, bozze e impostazioni possono andare perse e potresti dover accedere di nuovo.",
};
