/*
 * Blocks and activates this bank's cards, and hands out the key for dynamic PINs. Every route
 * starts with livingCard, which finds the card among the customer's own and refuses those that no
 * status change applies to. The routes then check what is particular to them and change the status
 * last, so a refused request leaves the card as it was.
 */
import { forCustomers, type SignedIn } from '../http/admission';
import { Refusal } from '../http/refusal';
import { checkSecrets } from './cardbalances';
import { ownCard } from './cards';

const FOREIGN = new Refusal(400, 'CARD_OF_ANOTHER_BANK', 'کارت بانک دیگر', 'این کار با بانک صادرکننده کارت است.');
const BLOCKED = new Refusal(400, 'CARD_IS_BLOCKED', 'کارت مسدود است', 'این کارت پیش از این مسدود شده است.');
const INACTIVE = new Refusal(400, 'CARD_NOT_ACTIVE', 'کارت فعال نیست', 'این کارت هنوز فعال نشده است.');
const ACTIVE = new Refusal(400, 'CARD_IS_ACTIVE', 'کارت فعال است', 'این کارت پیش از این فعال شده است.');
const NOT_MADE = new Refusal(400, 'CARD_NOT_ISSUED', 'کارت صادر نشده', 'این کارت هنوز در حال صدور است.');
const WRONG_NUMBER = new Refusal(400, 'INVALID_CARD_NUMBER', 'شماره کارت نادرست', 'این شماره با کارت شما یکی نیست.');
const WRONG_WAY = new Refusal(400, 'INVALID_ACTIVATION_TYPE', 'روش نادرست', 'رمز پویا تنها با پیامک فعال می‌شود.');

/** One of this bank's cards that can still be used or activated. */
function livingCard(request: SignedIn, id: string) {
  const card = ownCard(request, id);
  if (!card.own) throw FOREIGN;
  // No route here gets past this with a blocked card, so blocking can't be undone by activating
  // it.
  if (card.own.status === 'BLOCK') throw BLOCKED;
  // Other statuses, such as WARM and EMBOSSING, pass and are left to the routes.
  if (card.own.status === 'SENT_FOR_CARD_ISSUE') throw NOT_MADE;
  return { card, own: card.own };
}

export const cardStatus = forCustomers({
  'POST /cards/:id/block': (request) => {
    const { card, own } = livingCard(request, request.params.id);
    checkSecrets(card, request.body, ['cvv2', 'expDate', 'pin']);
    own.status = 'BLOCK';
  },

  'POST /cards/:id/active': (request) => {
    const { card, own } = livingCard(request, request.params.id);
    if (own.status === 'ACTIVE') throw ACTIVE;
    // The customer proves that the card has arrived by typing its number.
    if (request.body.text('pan') !== card.pan) throw WRONG_NUMBER;
    own.status = 'ACTIVE';
  },

  /** The practice bank can't receive SMS, so it activates dynamic PINs without one. */
  'POST /cards/:id/active/pin2': (request) => {
    const { card, own } = livingCard(request, request.params.id);
    // A card must be activated first; a WARM one is refused here.
    if (own.status !== 'ACTIVE') throw INACTIVE;
    if (request.body.text('activationType') !== 'SMS') throw WRONG_WAY;
    checkSecrets(card, request.body, ['cvv2', 'expDate']);
    // The key joins the last four digits to a fresh id, such as 4821#57, so two requests for one
    // card get different keys.
    return { activationTwinKey: `${card.pan.slice(-4)}#${request.books.nextId()}` };
  },
});
