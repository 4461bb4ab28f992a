/*
 * Supplies the Italian-language posts as a static array that the index module appends last, so
 * adding an entry at the end leaves the position of every other post in the combined list
 * unchanged. The language field describes the original text of a post, comment or reply on its
 * own, which lets French, German and English comments sit under an Italian post. Translations hang
 * off the item they translate, keyed by target language, and leave out the original language.
 * Optional parts such as comments, pictures or translations are omitted when there is nothing to
 * hold, not set to empty lists.
 */
import type { WrittenPost } from './text.ts';

/**
 * Backtick texts keep every line break, so their blank lines and "- " rows belong to the post, and
 * indenting them to match the code would put spaces into it. Braces without a dollar sign stay
 * literal there, so {IT0005560948} is text, not interpolation; {BTC} shows that a braced reference
 * need not be an ISIN. Post translations repeat the hashtags unchanged. An English comment quotes
 * the English translation of the five-year post, so rewording that translation breaks the quote.
 * Its sum also has to hold: 200 euros × 12 months × 5 years = 12,000.
 */
export const it: WrittenPost[] = [
  {
    kind: 'OPINION',
    language: 'it',
    text: 'Oggi primo PAC: 50 euro. Mia nonna ha chiesto se il pacco arriva per posta. #risparmio #etf',
    translations: {
      en: 'My first savings plan ran today: 50 euros. My grandmother asked whether it comes with the post. #risparmio #etf',
      de: 'Heute lief mein erster Sparplan: 50 Euro. Meine Oma hat gefragt, ob der mit der Post kommt. #risparmio #etf',
    },
    pictures: ['coins'],
    comments: [
      {
        language: 'it',
        text: "Dille che il pacco arriva, ma tra vent'anni. E che il corriere fa su e giù.",
      },
      { language: 'it', text: 'Complimenti! I primi 50 sono quelli che contano di più.' },
    ],
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'it',
    text: 'Ho delle minusvalenze che scadono a fine anno e guadagni solo su ETF, che a quanto pare non le compensano. Qualcuno mi conferma che ho capito bene, o meglio ancora che ho capito male? #taxes',
    comments: [
      {
        language: 'it',
        text: 'Hai capito bene, purtroppo. Le perdite sugli ETF finiscono nello zainetto, i guadagni non lo svuotano. Ci ho messo tre telefonate a crederci.',
        replies: [{ language: 'it', text: 'Lo zainetto più pesante dai tempi delle medie.' }],
      },
      {
        language: 'it',
        text: 'Con le plusvalenze su azioni singole invece si compensa. Ma attenzione: comprando azioni solo per le tasse, io ho creato altre minusvalenze.',
        translations: {
          en: 'Gains on single shares do count against them. But buying shares just for the taxes is how I created more losses.',
        },
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'it',
    text: "In famiglia abbiamo sempre investito nel mattone. Adesso ho tre case da ristrutturare con due cugini, e l'unica cosa liquida sono le infiltrazioni. #investimenti",
    translations: {
      en: 'My family has always invested in bricks. Now I share three houses in need of repair with two cousins, and the only liquid thing about them is the damp. #investimenti',
      fr: "Dans ma famille, on a toujours investi dans la pierre. J'ai maintenant trois maisons à rénover avec deux cousins, et la seule chose liquide, ce sont les infiltrations. #investimenti",
    },
    pictures: ['city'],
    comments: [
      { language: 'it', text: 'I cugini sono il vero rischio di controparte.' },
      { language: 'fr', text: 'La même en Bretagne, avec quatre cousins et un phare.' },
      {
        language: 'it',
        text: 'Da noi si è venduto tutto e ci si parla di nuovo a Natale. Rendimento inestimabile.',
      },
      {
        language: 'it',
        text: '@sofia.marino questa sembra la tua casa al mare, con la differenza che lì il mare è fuori.',
      },
      {
        language: 'de',
        text: 'Drei Häuser in Italien, und ihr beschwert euch. Wann kann ich kommen?',
      },
    ],
  },
  {
    kind: 'INVESTMENT_DECISION',
    language: 'it',
    text: "Vorrei un titolo dell'energia da tenere a lungo, per le cedole e senza troppi batticuori. Voi quale scegliereste tra questi? #dividends",
    poll: ['IT0003128367', 'ES0144580Y14', 'DE000ENAG999', 'NO0010096985'],
    comments: [
      {
        language: 'it',
        text: '{IT0003128367}, così quando arriva la bolletta so che un pezzettino torna a casa.',
      },
      {
        language: 'it',
        text: "Occhio che le azioni danno dividendi, non cedole: nessuno li garantisce. Detto questo, anch'io dico {ES0144580Y14}.",
      },
      {
        language: 'de',
        text: 'Vergiss bei ausländischen Titeln die Quellensteuer nicht. Bei Norwegen habe ich mich damals gewundert.',
        translations: {
          it: 'Con i titoli esteri non dimenticare la ritenuta alla fonte. Con la Norvegia, a suo tempo, ho avuto una sorpresa.',
        },
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'it',
    text: 'Il mercato scende e il mio gruppo WhatsApp degli investimenti tace. Il mercato sale e siamo di nuovo tutti Premi Nobel. #psychology',
    translations: {
      en: 'The market falls, and my investing group on WhatsApp goes silent. The market rises, and we all have Nobel Prizes again. #psychology',
      de: 'Der Markt fällt, und in meiner Börsengruppe auf WhatsApp ist Stille. Der Markt steigt, und wir haben alle wieder den Nobelpreis. #psychology',
      fr: "Le marché baisse, et mon groupe WhatsApp d'investisseurs se tait. Le marché monte, et on redevient tous Prix Nobel. #psychology",
    },
  },
  {
    kind: 'OPINION',
    language: 'it',
    text: `**Cinque anni di PAC, due conti senza trucco**

Ho versato 200 euro al mese, quindi 12.000 in tutto. Per due anni e mezzo il totale è rimasto più o meno uguale a quello che avevo messo, e ogni mese mi chiedevo se non fosse meglio il conto deposito.

Poi, in pochi mesi, è arrivato quasi tutto il guadagno. Se avessi smesso durante la noia, avrei perso proprio quelli.

Non so se i prossimi cinque anni andranno così. Però adesso so che la parte difficile non sono i crolli: è quando non succede niente. #etf #patience`,
    pictures: ['bars', 'notebook'],
    translations: {
      en: `**Five years of a savings plan, the plain figures**

I paid in 200 euros a month, so 12,000 in all. For two and a half years the total was more or less what I'd put in, and every month I wondered whether a deposit account wouldn't have been better.

Then, within a few months, almost the whole gain arrived. If I had stopped while I was bored, I'd have missed exactly those months.

I don't know whether the next five years will be like that. But I do know now that the hard part isn't the crashes: it's when nothing happens. #etf #patience`,
    },
    comments: [
      {
        language: 'it',
        text: 'Verissimo. Dei crolli si parla per anni, della noia non ti avvisa nessuno.',
      },
      {
        language: 'en',
        text: '“If I had stopped while I was bored” describes my entire gym career as well.',
      },
      {
        language: 'it',
        text: 'Posso chiederti se in quei due anni e mezzo guardavi il conto tutti i giorni? Io sì, ed è lì che sbaglio.',
      },
    ],
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'it',
    text: 'Ma voi il bollo sul deposito titoli lo mettete nel conto dei rendimenti o fate finta di niente come me? #fees',
  },
  {
    kind: 'OPINION',
    language: 'it',
    text: 'Ho spiegato gli ETF a mio zio con il vassoio di paste della domenica: invece di scegliere il cannolo, prendi tutto il vassoio. Ha capito subito. Poi ha mangiato il cannolo. #etf',
    translations: {
      en: 'I explained funds to my uncle with the Sunday tray of pastries: instead of picking the cannolo, you take the whole tray. He got it at once. Then he ate the cannolo. #etf',
      de: 'Ich habe meinem Onkel ETFs mit dem Sonntagsgebäck erklärt: Statt dir den Cannolo auszusuchen, nimmst du das ganze Tablett. Er hat es sofort verstanden. Dann hat er den Cannolo gegessen. #etf',
    },
    comments: [
      {
        language: 'it',
        text: 'Tuo zio fa stock picking e, a giudicare dal cannolo, ha ragione lui.',
      },
      {
        language: 'de',
        text: 'Und wer hat am Ende die trockenen Kekse? Genau, der Index.',
        translations: { it: "E alla fine a chi restano i biscotti secchi? All'indice, appunto." },
      },
    ],
  },
  {
    kind: 'PORTFOLIO_FEEDBACK',
    language: 'it',
    text: `Ho 52 anni e ho cominciato tardi. Orizzonte dodici anni, 500 euro al mese:

- 50% {IE00B6R52259}
- 30% {IT0005560948}
- 20% liquidità

Il BTP lo capisco, l'ETF mi fa un po' paura, la liquidità mi fa dormire. Troppo prudente? #bonds`,
    comments: [
      {
        language: 'it',
        text: 'Non è mai tardi, e un portafoglio che fa dormire è già meglio di metà di quelli che vedo qui.',
      },
      {
        language: 'it',
        text: 'Una cosa sola: il 30% su un unico emittente è tanto, anche se lo conosci da quando sei al mondo.',
        replies: [{ language: 'it', text: 'Soprattutto se lo conosci da quando sei al mondo 😅' }],
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'it',
    text: 'Regola di casa: nessun ordine dopo le 22 e nessuno dopo il secondo bicchiere. Da quando esiste, il rendimento è salito e il vino è migliorato.',
  },
  {
    kind: 'OPINION',
    language: 'it',
    text: '«Tanto prima o poi risale.» Lo dico di quel titolo da sette anni. Comincio a pensare che sia più «poi» che «prima». #mistakes',
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'it',
    text: 'Chi di voi ha sia oro sia bitcoin? Mi interessa capire se per voi fanno lo stesso mestiere o se uno dei due sta lì solo per simpatia. #gold #bitcoin',
    translations: {
      en: "Who of you owns both gold and bitcoin? I'd like to know whether they do the same job for you, or whether one of them is only there because you like it. #gold #bitcoin",
    },
    comments: [
      {
        language: 'it',
        text: "L'oro per quando ho paura, {BTC} per quando mi annoio. Poca roba di tutti e due.",
      },
      {
        language: 'en',
        text: "When shares fell hard, my gold held up and my bitcoin fell faster than anything else. So for me it's clearly not the same job.",
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'it',
    text: `Ho letto questo articolo su quanto pesano i costi in trent'anni: https://example.com/costi-e-tempo

Poi ho aperto il prospetto del mio vecchio fondo. Poi ho aperto la finestra. #fees`,
  },
  {
    kind: 'OPINION',
    language: 'it',
    text: "La mia migliore operazione dell'anno: quella che non ho fatto perché il telefono era scarico.",
  },
  {
    kind: 'OPINION',
    language: 'it',
    text: "Ogni volta che {NL0011585146} sale dico a tutti che ho una Ferrari. Ogni volta che scende specifico che ho un'azione. #investimenti",
    comments: [
      { language: 'it', text: 'Consumi?' },
      { language: 'it', text: 'Almeno questa la puoi parcheggiare ovunque.' },
    ],
  },
];
