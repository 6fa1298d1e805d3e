/*
 * Keeps each customer's list of devices with the public key that each one registered. Registering
 * is admitted through forPhones, the other routes through forCustomers. The session's
 * deviceUniqueId decides which entry a registration replaces and which one the list marks as the
 * current device. Changing and removing go by the entry's id, searched only in the customer's own
 * list.
 */
import { deviceRecord, devicesOf, readPublicKey } from '../books/devices';
import { forCustomers, forPhones } from '../http/admission';
import { Refusal } from '../http/refusal';

const BAD_KEY = new Refusal(400, 'INVALID_PUBLIC_KEY', 'کلید نادرست', 'کلید امضای این دستگاه خوانده نمی‌شود.');
const NO_SUCH_DEVICE = new Refusal(
  404,
  'DEVICE_NOT_FOUND',
  'دستگاه پیدا نشد',
  'این دستگاه دیگر به حساب شما متصل نیست.',
);

/**
 * Only these fields are copied from a request. Another field, such as publicKey, never reaches the
 * stored facts through this list.
 */
const KEPT = [
  'appVersion',
  'uniqueModelName',
  'osVersion',
  'installmentStore',
  'model',
  'fcmToken',
  'isBiometricSupported',
] as const;

/**
 * The details of a device that the app has sent. The attribution id, which the app sends as `adtraceId`, is stored as
 * `adId`.
 */
function factsIn(body: Readonly<Record<string, unknown>>): Record<string, unknown> {
  const facts: Record<string, unknown> = {};
  // The test is for presence, not truth, so a sent false is kept while an absent field adds no
  // entry.
  for (const name of KEPT) if (name in body) facts[name] = body[name];
  if ('adtraceId' in body) facts.adId = body.adtraceId;
  return facts;
}

export const devices = [
  ...forPhones({
    'POST /devices/register': ({ books, customer, session, body, ip }) => {
      // The key is read before the list is touched, so a bad key leaves the earlier registration
      // in place.
      const publicKey = readPublicKey(body.text('publicKey'));
      if (!publicKey) throw BAD_KEY;
      const { deviceUniqueId: uniqueId } = session;
      const now = books.clock.now();
      const own = devicesOf(customer);
      const known = own.findIndex((device) => device.uniqueId === uniqueId);
      // The old entry goes before the new one is added, so registering again gives a new id and
      // fresh facts rather than a second entry.
      if (known >= 0) own.splice(known, 1);
      own.push({
        id: books.nextId(),
        uniqueId,
        publicKey,
        platform: body.text('platform') === 'ios' ? 'ios' : 'android',
        ip,
        enabledDate: now,
        lastLoginDate: now,
        facts: factsIn(body.all),
      });
    },
  }),

  ...forCustomers({
    'PUT /devices/:id': ({ customer, params, body }) => {
      const device = devicesOf(customer).find(({ id }) => String(id) === params.id);
      if (!device) throw NO_SUCH_DEVICE;
      // Facts that the request leaves out keep their stored values.
      Object.assign(device.facts, factsIn(body.all));
    },

    'GET /devices/mine': ({ customer, session }) =>
      devicesOf(customer).map((device) => deviceRecord(device, device.uniqueId === session.deviceUniqueId)),

    'DELETE /devices/terminate/:id': ({ customer, params }) => {
      const own = devicesOf(customer);
      const index = own.findIndex(({ id }) => String(id) === params.id);
      if (index < 0) throw NO_SUCH_DEVICE;
      own.splice(index, 1);
    },
  }),
];
