/*
 * Holds the German seed posts as plain data, with their discussions, polls and translations. The
 * entries name no author and no time, because publish in written-posts.ts assigns both to texts of
 * this shape. Comments are nested below their post and replies below their comment, and this
 * nesting decides who answers whom and in which order. A comment can be in another language than
 * its post, which affects the choice of its author.
 */
import type { WrittenPost } from './text.ts';

/**
 * Codes in braces, such as {DE0008404005} or {BTC}, stand for instruments and are resolved through
 * the market when the text is converted, so they have to stay intact in translations too. Hashtags
 * also stay the same in every translation. A poll lists its instruments without braces. A member
 * mentioned with @ isn't picked by the writers as the author of that text. The lines of the long
 * template strings start at the margin because any indentation would become part of the text.
 */
export const de: WrittenPost[] = [
  {
    kind: 'GENERAL_QUESTION',
    language: 'de',
    text: 'Wie oft schaut ihr ins Depot? Ehrlich bitte. Ich fange an: Vorhin beim Zähneputzen, und das Ergebnis war dasselbe wie vor dem Zähneputzen. #psychology',
    translations: {
      en: "How often do you look at your portfolio? Honestly, please. I'll start: just now while brushing my teeth, and the result was the same as before brushing my teeth. #psychology",
      fr: "Vous regardez votre portefeuille tous les combien ? Franchement. Je commence : à l'instant, en me brossant les dents, et le résultat était le même qu'avant le brossage. #psychology",
      it: 'Ogni quanto guardate il portafoglio? Sinceramente. Comincio io: poco fa, mentre mi lavavo i denti, e il risultato era lo stesso di prima di lavarmi i denti. #psychology',
    },
    comments: [
      {
        language: 'de',
        text: 'Einmal im Monat, wenn der Sparplan läuft. Also, das ist die offizielle Antwort.',
        replies: [{ language: 'de', text: 'Und die inoffizielle?' }],
      },
      {
        language: 'de',
        text: 'Wenn es steigt: täglich. Wenn es fällt: „Ich bin langfristig orientiert.“',
        translations: {
          en: "When it's rising: daily. When it's falling: “I'm a long-term investor.”",
          fr: "Quand ça monte : tous les jours. Quand ça baisse : « J'investis à long terme. »",
        },
        replies: [
          { language: 'de', text: 'Ich fühle mich beobachtet.' },
          { language: 'en', text: "This should be printed on the app's icon." },
        ],
      },
      { language: 'de', text: 'Sonntags. Da kann man wenigstens nichts anstellen.' },
      {
        language: 'en',
        text: 'Every quarter, with a spreadsheet and a biscuit. If I want a second look, I have to buy new biscuits.',
        translations: {
          de: 'Jedes Quartal, mit einer Tabelle und einem Keks. Für einen zweiten Blick muss ich neue Kekse kaufen.',
        },
      },
      {
        language: 'de',
        text: 'Früher zwanzigmal am Tag. Dann kam ein Kind. Jetzt weiß ich manchmal nicht einmal, welcher Tag ist.',
      },
      {
        language: 'de',
        text: 'Ich schaue nur auf die Ausschüttungen, nicht auf den Wert. Hat bei mir alles verändert.',
      },
      {
        language: 'it',
        text: 'Troppo spesso. Mia moglie ha cambiato la password e non me la dice. Rendimento migliorato.',
        translations: {
          de: 'Zu oft. Meine Frau hat das Passwort geändert und verrät es mir nicht. Die Rendite ist besser geworden.',
        },
        replies: [{ language: 'de', text: 'Deine Frau sollte einen Fonds auflegen.' }],
      },
      {
        language: 'de',
        text: 'Mittags in der Kantine, alle gleichzeitig. Keiner sagt was, aber am Nachtisch sieht man, wie es lief.',
      },
      {
        language: 'de',
        text: 'Ich habe mal zwei Jahre gar nicht geschaut, weil ich die Zugangsdaten verlegt hatte. Es waren meine besten.',
      },
      {
        language: 'fr',
        text: 'Une fois par semaine, et je note la valeur sur un vieux calendrier. Vu de loin, ça monte.',
      },
      {
        language: 'de',
        text: 'Gegenfrage: Wie oft schaut ihr, was eure Wohnung heute wert ist? Eben.',
        replies: [
          { language: 'de', text: 'Bring mich nicht auf Ideen.' },
          {
            language: 'de',
            text: 'Guter Punkt. Der fehlende Kurs ist wahrscheinlich das Beste an einer Wohnung.',
          },
        ],
      },
      { language: 'de', text: 'Während ich das hier gelesen habe: dreimal.' },
    ],
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: 'Habe heute meinen Sparplan von 100 auf 125 Euro erhöht. Klingt nach nichts. Fühlt sich an wie eine Beförderung. #sparplan',
    translations: {
      en: 'I raised my savings plan from 100 to 125 euros today. Sounds like nothing, feels like a promotion. #sparplan',
    },
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: `**Mein erster Crash, ein Jahr danach**

Ich dachte immer, ich halte das aus. Minus 30 % hatte ich in Tabellen gesehen, das sah gar nicht schlimm aus. Es war halt eine rote Zelle.

Dann waren es 11.000 Euro. Das war kein Prozentsatz mehr, das war unser Auto. Ich habe nachts um drei Kurse gelesen und tagsüber so getan, als wäre nichts.

Verkauft habe ich nicht. Aber nicht aus Stärke, sondern weil ich mich nicht entscheiden konnte. Heute steht das Depot wieder im Plus, und alle sagen, ich hätte Nerven. Ich hatte keine. Ich hatte Glück, dass Unentschlossenheit diesmal das Richtige war.

Was ich geändert habe: weniger Aktien, mehr Tagesgeld. Kostet Rendite, bringt Schlaf. #psychology #longterm`,
    translations: {
      en: `**My first crash, one year later**

I always thought that I could take it. I'd seen minus 30% in spreadsheets, and it didn't look bad at all. It was just a red cell.

Then it was 11,000 euros. That wasn't a percentage anymore, that was our car. I read prices at three in the morning, and during the day I pretended that nothing was wrong.

I didn't sell. Not because I was strong, but because I couldn't make up my mind. Today the portfolio is back in the black, and everybody says I had nerves of steel. I had none. I was lucky that being undecided was the right thing this time.

What I've changed: fewer shares, more cash. Costs me return, gets me sleep. #psychology #longterm`,
    },
    pictures: ['landscape'],
    comments: [
      {
        language: 'de',
        text: 'Danke, dass du das so schreibst. „Das war unser Auto“ trifft es genau.',
      },
      {
        language: 'en',
        text: 'The honest version of every “I stayed calm” story. Thank you.',
      },
      {
        language: 'de',
        text: 'Risikotoleranz misst man nicht mit einem Fragebogen, sondern nachts um drei.',
        replies: [{ language: 'de', text: 'Und zwar mehrmals.' }],
      },
    ],
  },
  {
    kind: 'INVESTMENT_DECISION',
    language: 'de',
    text: 'Versicherer fürs Depot: Ich zahle seit zwanzig Jahren Beiträge, jetzt will ich auf die andere Seite vom Schreibtisch. Welcher von beiden, und warum? #dividenden',
    translations: {
      en: "An insurer for my portfolio: I've been paying premiums for twenty years, now I'd like to sit on the other side of the desk. Which of the two, and why? #dividenden",
    },
    poll: ['DE0008404005', 'DE0008430026'],
    comments: [
      {
        language: 'de',
        text: 'Der Rückversicherer. Da versichern sich die, die sich auskennen.',
      },
      {
        language: 'de',
        text: 'Beide zur Hälfte, und einmal im Jahr die Dividende gegen die eigene Beitragsrechnung halten. Sehr befriedigend.',
      },
    ],
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'de',
    text: 'Kann mir jemand die Vorabpauschale so erklären, dass ich sie auch nächstes Jahr noch verstehe? Ich hatte es schon zweimal begriffen, jeweils für etwa vierzig Minuten. #steuern',
    comments: [
      {
        language: 'de',
        text: 'Du zahlst im Voraus ein bisschen Steuer auf Gewinne, die erst auf dem Papier stehen, und beim Verkauf wird es angerechnet. Mehr muss man im Alltag nicht wissen, außer: Im Januar sollte Geld auf dem Verrechnungskonto liegen.',
        replies: [
          {
            language: 'de',
            text: 'Und solange der Freistellungsauftrag reicht, merkst du davon gar nichts.',
          },
        ],
      },
      {
        language: 'de',
        text: 'Vierzig Minuten ist ein guter Wert. Mein Bankberater kam auf zehn.',
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: 'Mein Vater: „Aktien sind Zockerei.“ Ebenfalls mein Vater: Lotto, jeden Mittwoch und Samstag, seit 1987.',
    translations: {
      en: 'My father: “Shares are gambling.” Also my father: lottery, every Wednesday and Saturday, since 1987.',
      fr: "Mon père : « La bourse, c'est du casino. » Toujours mon père : le loto, deux fois par semaine, depuis 1987.",
      it: "Mio padre: «La borsa è gioco d'azzardo.» Sempre mio padre: il lotto, due volte alla settimana, dal 1987.",
    },
    comments: [
      {
        language: 'de',
        text: 'Konsequenter Sparplan, muss man ihm lassen. Nur das Produkt ist schlecht.',
      },
      { language: 'it', text: 'Abbiamo lo stesso padre.' },
      {
        language: 'de',
        text: 'Meiner hat drei Bausparverträge und weiß bei keinem, wofür.',
      },
      {
        language: 'de',
        text: 'Rechne ihm bloß nicht vor, was aus den Einsätzen geworden wäre. Ich habe es getan. Weihnachten war sehr still.',
      },
      {
        language: 'en',
        text: 'To be fair, he has never had to fill in a tax form for his winnings.',
      },
      {
        language: 'de',
        text: 'Grüße an den Papa. Und falls er gewinnt, war das alles nicht so gemeint.',
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: 'Dividende von {DE0008404005} ist da. Reicht genau für den Selbstbehalt meiner Versicherung. Der Kreis schließt sich. #dividenden',
    pictures: ['coins'],
  },
  {
    kind: 'PORTFOLIO_FEEDBACK',
    language: 'de',
    text: `Bitte einmal draufschauen. 41 Jahre, zwei Kinder, Haus zur Hälfte abbezahlt, 600 Euro im Monat.

- 50 % {IE00B4L5Y983}
- 20 % {IE00BKM4GZ66}
- 20 % {DE0002635307}
- 10 % Einzelaktien, alles aus dem DAX

Mir fällt selbst auf, dass das ziemlich viel Europa ist. War keine Absicht, eher Heimweh. #etf`,
    pictures: ['bars'],
    comments: [
      {
        language: 'de',
        text: '„Eher Heimweh“ ist die ehrlichste Begründung für Übergewichtung, die ich je gelesen habe.',
      },
      {
        language: 'de',
        text: 'Finde ich völlig in Ordnung, solange du das in fünf Jahren noch genauso willst. Ständiges Umbauen kostet mehr als ein paar Prozent Europa.',
        replies: [
          {
            language: 'de',
            text: 'Sehe ich auch so. Haus und Job hängen allerdings auch schon an Europa, das würde ich mitzählen.',
          },
        ],
      },
      {
        language: 'en',
        text: "What are the single shares for? If the answer is “fun”, that's fine, but then I'd call them that.",
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: 'Wer sagt, er habe „nie Angst an der Börse“, hat entweder nichts drin oder nicht nachgesehen.',
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: 'Der teuerste Satz meines Lebens: „Ich warte noch auf einen Rücksetzer.“ Der zweitteuerste: „Jetzt aber schnell!“ #mistakes',
    translations: {
      en: "The most expensive sentence of my life: “I'll wait for a dip.” The second most expensive: “Quick, now!” #mistakes",
      fr: "La phrase la plus chère de ma vie : « J'attends un repli. » La deuxième : « Vite, maintenant ! » #mistakes",
      it: 'La frase più cara della mia vita: «Aspetto un ribasso.» La seconda: «Presto, adesso!» #mistakes',
    },
    comments: [
      { language: 'de', text: 'Und dazwischen lagen 18 % und drei schlaflose Wochen, richtig?' },
      {
        language: 'en',
        text: "Third place: “It's only a small position.”",
      },
    ],
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'de',
    text: 'Legt ihr für eure Kinder ein eigenes Depot an, oder lasst ihr das lieber über euer eigenes laufen? Mir macht der Gedanke etwas Sorgen, dass mit 18 alles in einem Motorrad steckt.',
    comments: [
      {
        language: 'de',
        text: 'Eigenes Depot auf den Namen vom Kind, wegen der Freibeträge. Und seit sie zwölf ist, schauen wir einmal im Jahr zusammen rein. Sie ist strenger als ich.',
      },
      {
        language: 'de',
        text: 'Mein eigenes, mit einem Zettel dazu. Motorrad ist übrigens genau das, was ich damals gekauft habe.',
        replies: [{ language: 'de', text: 'Und? Wie war die Rendite?' }],
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: `Kleiner Selbstversuch: ein Jahr lang keine Börsennachrichten, nur der Sparplan.

- verpasste Kurseinbrüche: zwei, beide erst hinterher bemerkt
- verpasste Chancen: keine Ahnung, und genau das ist das Schöne
- gelesene Romane: neun

Ich würde es wieder tun. #sparplan #patience`,
    pictures: ['desk', 'landscape'],
    translations: {
      en: `A small experiment on myself: a year without market news, only the savings plan.

- crashes missed: two, both noticed only afterwards
- opportunities missed: no idea, and that's the beauty of it
- novels read: nine

I'd do it again. #sparplan #patience`,
    },
  },
  {
    kind: 'INVESTMENT_DECISION',
    language: 'de',
    text: 'Ich mag Autos, also halte ich mich seit Jahren von Autoaktien fern. Jetzt juckt es doch. Wenn ihr eine nehmen müsstet und zehn Jahre lang nicht verkaufen dürftet, welche wäre es?',
    poll: ['DE0005190003', 'DE0007100000', 'DE0007664039', 'NL0011585146', 'JP3633400001'],
    pictures: ['city'],
    comments: [
      {
        language: 'de',
        text: '{NL0011585146}. Mehr werde ich von der Marke ohnehin nie besitzen.',
      },
      {
        language: 'de',
        text: 'Keine. Ich fahre Rad und mein Depot auch.',
      },
      {
        language: 'fr',
        text: "{JP3633400001}. La mienne a 340 000 km et elle démarre encore, c'est toute mon analyse.",
        translations: {
          de: '{JP3633400001}. Meiner hat 340.000 km drauf und springt immer noch an, das ist meine ganze Analyse.',
        },
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: 'Ordergebühr 9,90, Kurs vier Cent zu hoch, Limit vergessen. Aber Hauptsache, ich habe beim Joghurt auf das Angebot gewartet. #fees',
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: 'Habe ein dickes Buch über Unternehmensbewertung gelesen, 640 Seiten. Mein Fazit: Es kommt darauf an. Auf Seite 12 stand es eigentlich schon. #books',
    pictures: ['notebook'],
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'de',
    text: 'Krypto in der Steuererklärung: Reicht euch der Export der Börse, oder führt ihr selbst Buch? Ich habe 2 Käufe, 1 Verkauf und trotzdem schon schlechte Laune. #crypto #steuern',
    comments: [
      {
        language: 'de',
        text: 'Selbst Buch führen, ab dem ersten Kauf. Wenn die Plattform irgendwann zumacht, ist der Export nämlich auch weg.',
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: 'Mein {BTC}-Anteil ist von allein von 3 auf 9 % gewachsen. Meine Regel sagt: verkaufen. Mein Bauch sagt: Regeln sind für andere. Die Regel hat gewonnen, aber es war knapp. #bitcoin #rebalancing',
    translations: {
      en: 'My share of {BTC} grew from 3 to 9% all by itself. My rule says: sell. My gut says: rules are for other people. The rule won, but it was close. #bitcoin #rebalancing',
    },
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: '@lea.fischer hat mir gestern erklärt, warum eine hohe Dividendenrendite oft nur ein niedriger Kurs ist. Seitdem sehe ich meine Favoritenliste mit anderen Augen. Sie ist jetzt kürzer. #dividenden',
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: 'Schritt 1: Depot eröffnen. Schritt 2: ETF kaufen. Schritt 3: zwanzig Jahre lang Menschen aus dem Weg gehen, die es besser wissen. #etf',
    translations: {
      it: "Passo 1: aprire un conto titoli. Passo 2: comprare un ETF. Passo 3: evitare per vent'anni chi la sa più lunga. #etf",
    },
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'de',
    text: 'Tagesgeld, Festgeld oder kurze Anleihen? Es geht um 15.000 Euro, die in drei Jahren ein Bad werden sollen. Also ein Badezimmer. Baden gehen sollen sie ausdrücklich nicht. #bonds',
    comments: [
      {
        language: 'de',
        text: 'Festgeld, das genau dann fällig wird. Langweiliger geht es nicht, und beim Bad willst du Langeweile.',
      },
      {
        language: 'de',
        text: 'Plan 20.000 ein. Nicht wegen der Zinsen, wegen der Fliesen.',
        replies: [{ language: 'de', text: 'Und wegen dem, was hinter den Fliesen ist.' }],
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: 'Ich habe eine Aktie verkauft, weil mir das neue Logo nicht gefiel. Sie ist seitdem um 60 % gestiegen. Das Logo ist immer noch schlimm. #mistakes',
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: `Warum ich keine Kursziele mehr lese: Ich habe mir vor zwei Jahren zwanzig davon notiert, quer durch alle Branchen. Eingetroffen sind sechs.

Eine Münze hätte mir wenigstens nicht so ausführlich begründet, warum.`,
    pictures: ['coins'],
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: 'Quartalszahlen waren mies, der Kurs steigt. Letztes Mal waren sie gut, da fiel er. Ich glaube, alle am Tisch haben die Spielregeln bekommen, nur ich nicht. #börse',
    comments: [
      {
        language: 'de',
        text: 'Es zählt nicht, ob die Zahlen gut sind, sondern ob sie besser sind als befürchtet. Hat bei mir auch gedauert.',
      },
      { language: 'de', text: 'Es gibt Spielregeln?' },
    ],
  },
  {
    kind: 'INVESTMENT_DECISION',
    language: 'de',
    text: 'Meine Mutter (66) möchte Ausschüttungen, die sie auf dem Konto sieht, und nie wieder mit einem Berater Kaffee trinken. Was würdet ihr euch an ihrer Stelle ansehen? #dividenden #etf',
    poll: ['IE00B8GKDB10', 'IE00B3RBWM25', 'DE0009848119'],
    comments: [
      {
        language: 'de',
        text: 'Schaut euch bei allen dreien auch die laufenden Kosten an. Die stehen auf keinem Kontoauszug, bezahlt werden sie trotzdem.',
      },
      {
        language: 'de',
        text: 'Meine Mutter wollte dasselbe. Am Ende war ihr wichtiger, dass sie das Produkt in zwei Sätzen erklären kann.',
        replies: [{ language: 'de', text: 'Das sollte für uns alle gelten.' }],
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: 'Heute 0,3 % im Plus. Habe mich kurz gefühlt wie ein Hedgefonds und mir dann ein belegtes Brötchen gekauft. Jetzt wieder bei null.',
    translations: {
      en: 'Up 0.3% today. Felt like a hedge fund for a moment, then bought myself a sandwich. Back to zero.',
      fr: "+0,3 % aujourd'hui. Pendant une minute, j'ai cru être un hedge fund, puis j'ai acheté un sandwich. Retour à zéro.",
    },
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: 'Wir haben das Haushaltsbuch von zehn Jahren ausgewertet. Das beste Investment war nicht der ETF, sondern der Umzug in die kleinere Wohnung. Steht in keinem Finanzbuch, weil man daran nichts verkaufen kann.',
    pictures: ['city', 'notebook'],
    comments: [
      {
        language: 'de',
        text: 'Bei uns war es das zweite Auto, das wir nicht gekauft haben. Bringt jeden Monat Rendite.',
      },
      {
        language: 'en',
        text: 'The spending side is the only guaranteed return there is. And yet I keep reading about shares.',
      },
    ],
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'de',
    text: 'Depotübertrag dauert jetzt schon fünf Wochen. Ist das normal, oder wird bei euch noch per Kutsche geliefert?',
    comments: [
      {
        language: 'de',
        text: 'Bei mir waren es sechs. Die Anschaffungskurse kamen dann separat, vermutlich zu Fuß.',
      },
      {
        language: 'de',
        text: 'Schriftlich nachfragen, mit Datum und Frist. Danach ging es bei mir in drei Tagen.',
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: 'Warum die Stückzahl nach einem Aktiensplit anders aussieht und trotzdem nichts passiert ist: https://example.com/aktiensplit-einfach-erklaert – hätte ich vor meinen drei Minuten Reichtum gebraucht. #börse',
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: 'Notiz an mich: Wenn du etwas kaufst, damit du es endlich hast, ist es Konsum. Auch wenn es eine ISIN hat.',
    translations: {
      en: "Note to self: if you buy something just to finally have it, that's shopping. Even if it has an ISIN.",
      it: 'Nota per me: se compri qualcosa solo per averla finalmente, è shopping. Anche se ha un ISIN.',
    },
  },
  {
    kind: 'PORTFOLIO_FEEDBACK',
    language: 'de',
    text: 'Mein ganzes Depot besteht aus {IE00B4L5Y983}. Alle sagen, das sei vernünftig. Keiner will mit mir darüber reden. Gibt es an einem Fonds überhaupt etwas zu verbessern? #etf',
    comments: [
      { language: 'de', text: 'Ja: die Sparrate. Sonst nichts.' },
      {
        language: 'de',
        text: 'Willkommen im einsamsten Club der Welt. Wir haben rund 1.400 Firmen und kein Gesprächsthema.',
      },
      {
        language: 'it',
        text: 'Ti invidio. Io per «migliorarlo» ne ho aggiunti altri sei.',
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: 'Habe meinen alten Fondsvertrag gekündigt. 5 % Ausgabeaufschlag und über 1,5 % im Jahr, und das zwölf Jahre lang, weil der Mann von der Bank so nett war. Er war wirklich nett. #fees #mistakes',
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: `Für alle, die gerade anfangen und sich dumm fühlen: Das hier habe ich im ersten Jahr geglaubt.

- dass Aktien für 10 Euro billiger sind als Aktien für 500
- dass man vor dem Dividendentag kaufen muss und dann Geld geschenkt bekommt
- dass ein „Limit“ begrenzt, wie viel ich verlieren kann

Ich habe alles davon einmal ausprobiert. Mit echtem Geld. Fragen ist billiger, also fragt. #mistakes #börse`,
    translations: {
      en: `For everybody who is just starting and feels stupid: this is what I believed in my first year.

- that shares at 10 euros are cheaper than shares at 500
- that you have to buy before the dividend date, and then you're given money
- that a “limit” limits how much I can lose

I tried each of them once. With real money. Asking is cheaper, so ask. #mistakes #börse`,
      fr: `Pour tous ceux qui débutent et se sentent bêtes : voici ce que je croyais la première année.

- qu'une action à 10 euros est moins chère qu'une action à 500
- qu'il faut acheter juste avant le dividende, et qu'on reçoit alors de l'argent gratuit
- qu'une « limite » limite ce que je peux perdre

J'ai tout essayé une fois. Avec du vrai argent. Poser la question coûte moins cher, alors posez-la. #mistakes #börse`,
    },
    pictures: ['notebook', 'coins', 'candles'],
    comments: [
      {
        language: 'de',
        text: 'Punkt zwei habe ich sogar meinem Bruder empfohlen. Wir reden wieder miteinander.',
      },
      {
        language: 'de',
        text: 'Danke! Ich traue mich seit Wochen nicht zu fragen, was ein Spread ist.',
        replies: [
          {
            language: 'de',
            text: 'Der Unterschied zwischen dem Preis, zu dem du kaufen, und dem, zu dem du verkaufen kannst. Je seltener etwas gehandelt wird, desto größer ist er meistens.',
          },
        ],
      },
    ],
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: 'Gold ist in meinem Depot das, was im Keller die Konserven sind: Ich hoffe, dass ich es nie brauche, und ich freue mich trotzdem jedes Mal, wenn ich es sehe. #gold',
  },
  {
    kind: 'GENERAL_QUESTION',
    language: 'de',
    text: 'Einzelaktien nur noch mit festem Ausstiegsplan, habe ich mir geschworen. Wie sieht so ein Plan bei euch aus? Kurs, Zeit oder ein Satz, der nicht mehr stimmt?',
  },
  {
    kind: 'OPINION',
    language: 'de',
    text: 'Langfristig heißt bei mir inzwischen: länger als die Laufzeit meines Handyvertrags. Man muss klein anfangen. #patience',
  },
];
