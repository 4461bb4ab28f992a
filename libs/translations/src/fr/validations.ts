export const validations = {
  activity_not_found:
    "Malheureusement, cette activité n'a pas pu être chargée pour le moment. Vérifiez que vous recherchez un code d'activité existant et valide.",
  add_success: 'Ajout réussi.',
  benchmarking: 'analyse comparative',
  camera_in_browser:
    'Autorisez cette page à utiliser la caméra dans les paramètres de votre navigateur, puis réessayez.',
  camera_unavailable: 'Caméra indisponible',
  change_country: 'Votre localisation a bien été modifiée',
  change_feed_language: "La langue du fil d'actualité a bien été modifiée.",
  choose_one: 'Veuillez choisir une option',
  dashboard_delete_success: 'Le tableau de bord a bien été supprimé',
  decimal_number: 'Veuillez ne pas saisir plus de {{count}} chiffres décimaux.',
  digits: 'Veuillez ne pas saisir plus de {{count}} chiffres.',
  email_required: 'Veuillez saisir votre e-mail',
  etf_info_error:
    "Malheureusement, nous ne pouvons pas fournir d'informations supplémentaires sur ce titre pour le moment.",
  etf_redirect:
    'La recherche d\'ETF vous permet de trouver des produits précis et de les ajouter à votre portefeuille avec "+".',
  incorrect_password: 'Mot de passe incorrect',
  invalid_login: 'E-mail ou mot de passe incorrect',
  invalid_mail: 'E-mail non valide',
  invalid_portfolio:
    'Nous avons trouvé une transaction non valide. Veuillez vérifier et ajuster manuellement la transaction invalide',
  invalid_portfolio_plural:
    'Nous avons trouvé des transactions non valides. Veuillez vérifier et corriger manuellement les transactions non valides.',
  max_255: '255 caractères au maximum.',
  max_characters: 'Nombre maximal de caractères atteint.',
  name_too_short: 'Ce nom est trop court.',
  only_crypto: 'Seules les crypto-monnaies sont autorisées.',
  openbanking_connection_deleted: 'Votre connexion bancaire a bien été supprimée.',
  password_digits: 'Le mot de passe doit comporter au moins 8 caractères.',
  password_invalid: 'Mot de passe incorrect',
  password_not_matching: 'Les mots de passe ne correspondent pas',
  password_not_secure: "Ce mot de passe n'est pas sûr.",
  password_required: 'Veuillez saisir un mot de passe',
  password_same: "Le nouveau mot de passe doit être différent de l'actuel. ",
  password_too_short: 'Le mot de passe doit comporter au moins 8 caractères.',
  picture_unreadable:
    "Ce fichier n'est pas une image qui peut être affichée. Veuillez en choisir un autre.",
  position_invalid:
    "Cette position n'est pas valide. Vérifiez vos transactions et assurez-vous que son nombre d'unités n'est pas négatif.",
  positive_number: 'Veuillez saisir un nombre positif.',
  profile_not_found:
    "Malheureusement, ce profil n'a pas pu être chargé pour le moment. Vérifiez que vous recherchez un nom d'utilisateur existant et valide.",
  public_dashboard:
    "Malheureusement, ce tableau de bord n'a pas pu être chargé pour le moment. Vérifiez que vous recherchez un tableau de bord existant.",
  required: 'Ce champ est obligatoire.',
  return_calculation_success: 'Le calcul du rendement a bien été modifié',
  risk_option: "Pour activer cette option, vous devez choisir un taux d'épargne d'au moins 100 €.",
  same_email: 'Veuillez saisir une autre adresse e-mail',
  select_security: 'Veuillez sélectionner un titre ou un ISIN.',
  set_i18n: 'La langue a bien été modifiée',
  standard_error: 'Un problème est survenu. Veuillez réessayer !',
  too_short: 'Trop court',
  topic_not_found: 'Région ou thème introuvable',
  unauthenticated: 'Vous avez été déconnecté. Veuillez vous reconnecter.',
  update_success: 'Mise à jour réussie.',
  username_invalid:
    'Veuillez utiliser uniquement des lettres sans accent, des chiffres, des points, des tirets et des tirets bas.',
  username_required: "Veuillez saisir un nom d'utilisateur.",
  username_taken: "Ce nom d'utilisateur est déjà pris.",
  username_too_short: "Ce nom d'utilisateur est trop court.",
  watchlist_auth_required: 'Connectez-vous pour modifier votre watchlist',
  watchlist_not_found:
    "Malheureusement, cette watchlist n'a pas pu être chargée pour le moment. Vérifiez que vous recherchez une watchlist existante.",
  watchlist_removal_success: 'Supprimé de votre watchlist.',
  watchlist_success: 'Ajouté à votre watchlist.',
};
