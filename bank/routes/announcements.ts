import { perCustomer } from '../books/customers';
import { forCustomers } from '../http/admission';
import { Refusal } from '../http/refusal';

/** Pages that the bank shows once over the home screen. There are none at first; tests add them. */
export const landingPagesOf = perCustomer<({ id: number } & Record<string, unknown>)[]>(() => []);

/** Features that the app explains to the customer, until he has seen them. */
export const unseenFeaturesOf = perCustomer<({ featureName: string } & Record<string, unknown>)[]>(() => []);

const NOT_FOUND = new Refusal(404, 'LANDING_PAGE_NOT_FOUND', 'صفحه پیدا نشد', 'این اطلاعیه دیگر نمایش داده نمی‌شود.');

function remove<Item>(items: Item[], isMeant: (item: Item) => boolean): boolean {
  const index = items.findIndex(isMeant);
  return index >= 0 && items.splice(index, 1).length > 0;
}

export const announcements = forCustomers({
  'GET /landing-page': ({ customer }) => landingPagesOf(customer),
  'PUT /landing-page/:id/seen': ({ customer, params }) => {
    if (!remove(landingPagesOf(customer), ({ id }) => String(id) === params.id)) throw NOT_FOUND;
  },

  'GET /tourGuide/get-unseen-features': ({ customer }) => unseenFeaturesOf(customer),
  'POST /tourGuide/update-user-status': ({ customer, body }) =>
    void remove(unseenFeaturesOf(customer), ({ featureName }) => featureName === body.text('featureName')),
});
