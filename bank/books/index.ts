/*
 * Builds the whole state of one practice bank and fills it with sample data. The constructor first
 * ties the ledger, sessions and codes to one clock, then registers the people, and then hands
 * itself to the seeds one after another. Functions of the neighbouring modules take this object as
 * an argument and read or change its parts, so two instances have separate ledgers and lists.
 */
import { seedDeposits } from '../seed/depositaccounts';
import { seedGifts } from '../seed/gifts';
import { seedFunds } from '../seed/extraservicesFunds';
import { seedHousehold } from '../seed/household';
import { seedLoans } from '../seed/loanrequestsLoans';
import { seedStandingOrders } from '../seed/moneytransfer';
import { seedDriving } from '../seed/extraservicesDriving';
import { seedPayments } from '../seed/payments';
import { customerFrom, PEOPLE } from '../seed/people';
import { seedWallets } from '../seed/rialwallets';
import { seedSettings } from '../seed/usersettings';
import type { Card } from './cards';
import { Clock } from './clock';
import { Codes } from './codes';
import { configuration, type Configuration } from './configuration';
import { Files } from './files';
import type { Gift } from './gifts';
import { Ledger } from './ledger';
import type { Loan } from './loans';
import { Phones } from './phones';
import { Register } from './register';
import { Sessions } from './sessions';
import type { StandingOrder } from './standingorders';

/** All data of the practice bank. It is created anew at every start and every reset, always with the same contents. */
export class Books {
  readonly config: Configuration = configuration();
  /** Keys of the configuration that the app doesn't get. The bank itself still uses their values. */
  readonly hidden = new Set<string>();
  readonly register = new Register();
  readonly ledger: Ledger;
  readonly cards: Card[] = [];
  readonly standingOrders: StandingOrder[] = [];
  /**
   * Gifts must stay in this list: `sendGift` takes the next id from its length, so a removal could
   * give an id twice.
   */
  readonly gifts: Gift[] = [];
  readonly loans: Loan[] = [];
  readonly files = new Files();
  readonly sessions: Sessions;
  readonly codes: Codes;
  private ids = 1000;

  constructor(
    readonly clock = new Clock(),
    readonly phones = new Phones(),
  ) {
    this.ledger = new Ledger(clock);
    this.sessions = new Sessions(clock);
    this.codes = new Codes(clock, phones);
    // Registers everybody, but takes these two by position: they must remain the first entries of
    // `PEOPLE`.
    const [sara, reza] = Object.values(PEOPLE).map((person, index) =>
      this.register.add(customerFrom(person, index, clock.now())),
    );
    // The order of seeding matters, because the ledger numbers accounts and references by how many
    // exist already.
    if (sara && reza) seedHousehold(this, sara, reza);
    const parisa = this.register.find(PEOPLE.parisa.nationalCode);
    if (parisa) seedDeposits(this, parisa);
    if (parisa) seedSettings(this, parisa);
    if (sara) seedPayments(this, sara);
    if (sara) seedDriving(this, sara);
    if (sara) seedStandingOrders(this, sara);
    if (sara) seedFunds(this, sara);
    if (sara && reza) seedLoans(this, sara, reza);
    const kaveh = this.register.find(PEOPLE.kaveh.nationalCode);
    if (sara && kaveh) seedWallets(this, sara, kaveh);
    const [shirin, babak] = [PEOPLE.shirin, PEOPLE.babak].map(({ nationalCode }) => this.register.find(nationalCode));
    if (shirin && babak) seedGifts(this, shirin, babak);
  }

  nextId(): number {
    // Counts up before returning, so the first id is 1001.
    return ++this.ids;
  }
}
