export const errors = {
  offline: 'Nessuna connessione a Internet',
  offline_description: "Devi essere connesso a Internet per usare l'app korvane",
  online: 'Connessione ripristinata',
  social_login: "Si è verificato un errore durante l'accesso. Riprova.",
};
