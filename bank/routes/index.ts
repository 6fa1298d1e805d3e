import type { Route } from '../http/routing';
import { accountOpening } from './accountopening';
import { announcements } from './announcements';
import { cardInvoices } from './cardaccountsInvoices';
import { cardIssue } from './cardaccountsIssue';
import { cardStatus } from './cardaccountsStatus';
import { cardBalances } from './cardbalances';
import { cards } from './cards';
import { cheques } from './chequebook';
import { codes } from './codes';
import { config } from './config';
import { contacts } from './contacts';
import { contents } from './contents';
import { depositAccounts } from './depositaccounts';
import { depositOpening } from './depositaccountsOpening';
import { deposits } from './deposits';
import { devices } from './devices';
import { catalogue } from './extraservicesCatalogue';
import { creditReports } from './extraservicesCredit';
import { driving } from './extraservicesDriving';
import { funds } from './extraservicesFunds';
import { smsService } from './extraservicesSms';
import { voice } from './extraservicesVoice';
import { files } from './files';
import { gifts } from './gifts';
import { partnerPages } from './homewidgetsPartners';
import { identity } from './identity';
import { requestForms } from './loanrequestsForms';
import { loans } from './loanrequestsLoans';
import { messages } from './messages';
import { automaticTransfers } from './moneytransferAutomatic';
import { payments } from './payments';
import { directDebits } from './paymentsDirectDebits';
import { paymentInquiries } from './paymentsInquiries';
import { savedContacts } from './paymentsSaved';
import { pictures } from './pictures';
import { places } from './places';
import { preferences } from './preferences';
import { rialWallets } from './rialwallets';
import { signIn } from './signin';
import { tags } from './tags';
import { transactions } from './transactions';
import { transfers } from './transfers';
import { user } from './user';
import { widgets } from './widgets';

/** The routes of all features. For a new feature, add a file to this folder and a line here. */
export const routes: Route[] = [
  accountOpening,
  announcements,
  automaticTransfers,
  cardBalances,
  cardInvoices,
  cardIssue,
  cards,
  cardStatus,
  catalogue,
  cheques,
  codes,
  config,
  contacts,
  contents,
  creditReports,
  depositAccounts,
  depositOpening,
  deposits,
  devices,
  directDebits,
  driving,
  files,
  funds,
  gifts,
  identity,
  loans,
  messages,
  partnerPages,
  paymentInquiries,
  payments,
  pictures,
  places,
  preferences,
  requestForms,
  rialWallets,
  savedContacts,
  signIn,
  smsService,
  tags,
  transactions,
  transfers,
  user,
  voice,
  widgets,
].flat();
