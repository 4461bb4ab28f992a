import { fold } from '../fold.ts';
import { AMOUNTS, type Amount, type Meaning } from './activity.ts';
import { currenciesOf } from './currencies.ts';

/** The headings of columns in exports, in lower case and without accents. */
const COLUMNS: Record<Meaning, string> = {
  currency: 'currency, currency code, price currency, wahrung, devise, divisa',
  date: 'date, datetime, date time, date/time, timestamp, trade date, transaction date, execution date, booking date, datum, datum/uhrzeit, handelstag, handelsdatum, ausfuhrungsdatum, buchungsdatum, buchungstag, date operation, data, data operazione',
  fee: 'fee, fees, transaction fee, order fee, commission, costs, charges, gebuhr, gebuhren, provision, kosten, entgelt, frais, commissions, commissione, commissioni',
  isin: 'isin, isin code, code isin, codice isin',
  price:
    'price, price per share, price/share, share price, unit price, price per unit, rate, kurs, preis, ausfuhrungskurs, stuckpreis, cours, prix, prix unitaire, prezzo',
  shares:
    'shares, units, quantity, number of shares, no. of shares, stuck, stucke, stuckzahl, anteile, anzahl, menge, nominal, nominale, quantite, nombre, quantita, stk, st, pcs, titres',
  status:
    'status, order status, trade status, transaction status, execution status, state, order state, orderstatus, auftragsstatus, ausfuhrungsstatus, zustand, statut, statut de l ordre, etat, etat de l ordre, stato, stato ordine, stato dell ordine',
  symbol: 'symbol, coin, asset, ticker, kurzel, wahrungskurzel',
  tax: 'tax, taxes, withholding tax, steuer, steuern, impot, impots, taxe, imposta, tasse',
  time: 'time, uhrzeit, heure, ora',
  total:
    'total, amount, value, total amount, gross amount, betrag, gesamtbetrag, bruttobetrag, kurswert, wert, summe, montant, montant brut, importo, controvalore',
  type: 'type, transaction type, transaction, action, side, activity, typ, art, transaktionstyp, buchungstyp, vorgang, transaktion, operation, type d operation, sens, tipo, operazione',
};

/** The names of transaction types in statements, including those that aren't imported. */
const KINDS: Record<string, string> = {
  buy: 'buy, bought, purchase, market buy, limit buy, savings plan, savings plan execution, kauf, wertpapierkauf, sparplan, sparplanausfuhrung, achat, acquisto',
  sell: 'sell, sold, sale, market sell, limit sell, verkauf, wertpapierverkauf, vente, vendita',
  dividend:
    'dividend, dividends, cash dividend, distribution, dividende, dividenden, ausschuttung, ertragsgutschrift, dividendes, coupon de dividende, dividendo, dividendi',
  receive: 'receive, received, transfer in, delivery in, einlieferung, depoteingang, reception',
  send: 'send, sent, transfer out, delivery out, auslieferung, depotausgang, envoi',
  reward: 'reward, rewards, bonus, airdrop, referral reward, pramie, recompense',
  staking: 'staking, staking reward, staking rewards, earn',
  deposit: 'deposit, cash deposit, einzahlung, top up, depot, versement, deposito',
  fee: 'fee, fees, custody fee, gebuhr, gebuhren, depotgebuhr, frais, costs, kosten',
  interest: 'interest, zinsen, zins, interets, interessi',
  split: 'split, stock split, reverse split, aktiensplit',
  tax: 'tax, taxes, tax refund, steuer, steuern, steuererstattung, impots',
  withdrawal: 'withdrawal, withdraw, cash withdrawal, payout, auszahlung, retrait, prelievo',
};

/**
 * The status of orders in exports. Partially executed orders are refused, because their amount is
 * unknown.
 */
const STATUSES: Record<'done' | 'not done', string> = {
  done: 'executed, fully executed, filled, fully filled, complete, completed, done, settled, booked, confirmed, processed, successful, success, ok, ausgefuhrt, vollstandig ausgefuhrt, abgerechnet, gebucht, verbucht, bestatigt, abgeschlossen, erledigt, erfolgreich, execute, executee, effectue, effectuee, termine, terminee, regle, reglee, confirme, confirmee, eseguito, eseguita, completato, completata, regolato, regolata, confermato, confermata',
  'not done':
    'cancelled, canceled, expired, rejected, refused, declined, failed, reverted, withdrawn, void, not executed, unfilled, pending, open, active, new, placed, submitted, queued, in progress, storniert, gestrichen, geloscht, annulliert, abgebrochen, abgelaufen, verfallen, erloschen, abgelehnt, zuruckgewiesen, fehlgeschlagen, nicht ausgefuhrt, offen, aktiv, ausstehend, vorgemerkt, in bearbeitung, annule, annulee, expire, expiree, rejete, rejetee, refuse, refusee, echoue, echouee, non execute, non executee, en attente, en cours, ouvert, annullato, annullata, scaduto, scaduta, rifiutato, rifiutata, respinto, respinta, fallito, fallita, non eseguito, non eseguita, in attesa, in corso, pendente, aperto, aperta',
};

/** Amounts without costs. */
const GROSS = /gross|brut|kurswert|controvalore/;
/** Pence, which must not be read as pounds. */
const PENCE = /^GB[Xp]$/;
const CURRENCY = /(currency|wahrung|devise|divisa)\b/;

const columns = turn(COLUMNS);
const kinds = turn(KINDS);
const statuses = turn(STATUSES);

export interface Heading {
  /** The amount to which the currency in this column belongs; undefined for the whole line. */
  currencyOf?: Amount;
  /** Whether the amounts in this column are without costs. */
  isGross?: boolean;
  meaning?: Meaning;
  /** The currency of the column. */
  unit?: string;
}

export function readHeading(text: string): Heading {
  const meaning = columns.get(plain(text));
  const isGross = GROSS.test(plain(text));
  if (meaning) {
    return { isGross, meaning };
  }
  const [, name = '', unit = ''] = /^(.+?) *\(?(?:\bin )?([^\s()]+)\)?$/.exec(text.trim()) ?? [];
  if (columns.has(plain(name)) && (currenciesOf(unit).size > 0 || PENCE.test(unit))) {
    return { isGross, meaning: columns.get(plain(name)), unit };
  }
  const rest = plain(text).replace(CURRENCY, '').replace(/[()]/g, '').trim();
  const amount = AMOUNTS.find((other) => other === columns.get(rest));
  return amount && CURRENCY.test(plain(text)) ? { currencyOf: amount, meaning: 'currency' } : {};
}

export function readKind(text: string): string | undefined {
  return kinds.get(plain(text));
}

/** Undefined for unknown words. */
export function readStatus(text: string): keyof typeof STATUSES | undefined {
  return statuses.get(plain(text));
}

function turn<Key extends string>(table: Record<Key, string>): Map<string, Key> {
  const rows = Object.entries<string>(table) as [Key, string][];
  return new Map(rows.flatMap(([key, words]) => words.split(', ').map((word) => [word, key])));
}

function plain(text: string): string {
  return fold(text)
    .replace(/[\s_'’:-]+/g, ' ')
    .replaceAll(' / ', '/')
    .trim();
}
