/*
 * Serves the request forms of the bank: the catalogue of services, the customer's requests, the
 * form of the current step, the messages on a request and file uploads. A step is read with GET
 * and saved with POST, which checks step, signature and answers in that order and then moves the
 * request on. A new request lives only inside the call as a draft until its first save puts it
 * into the customer's list. Requests are changed in place, so what one route stores on the object
 * is what the next call reads.
 */
import { isSignedBy } from '../books/devices';
import { moveTo, nextStepOf, STAFF_MS, type ServiceRequest, type Step } from '../books/requestforms';
import { codePurpose, deviceOf, forCustomers, type SignedIn } from '../http/admission';
import { Refusal } from '../http/refusal';
import { requestRecord, requestsOf, serviceRecord } from '../seed/loanrequestsFiled';
import { LOAN, PRODUCTS, SERVICES } from '../seed/loanrequestsForms';
import { answersWith, parametersOf } from './loanrequestsAnswers';

const NOT_FOUND = new Refusal(
  404,
  'SERVICE_REQUEST_NOT_FOUND',
  'درخواست پیدا نشد',
  'چنین درخواستی به نام شما ثبت نشده است.',
);
const WRONG_STEP = new Refusal(400, 'INVALID_SERVICE_STEP', 'مرحله نادرست', 'درخواست در این مرحله نیست.');
const NOT_EDITABLE = new Refusal(400, 'STEP_NOT_EDITABLE', 'ویرایش ممکن نیست', 'این مرحله دیگر تغییر نمی‌کند.');
const NOT_OFFERED = new Refusal(400, 'PRODUCT_NOT_AVAILABLE', 'درخواست ممکن نیست', 'این تسهیلات اکنون ارائه نمی‌شود.');
const NOT_SIGNED = new Refusal(400, 'STEP_NOT_SIGNED', 'امضای نادرست', 'این مرحله باید با حسگر زیستی تایید شود.');
const NO_FILE = new Refusal(400, 'FILE_REQUIRED', 'فایلی نرسید', 'فایل را دوباره انتخاب کنید.');

/**
 * Compared as text on both sides: with the id that the client sends and with String(request.id)
 * when a step is saved.
 */
const NEW = '-1';
const STAFF = { firstName: 'نگار', lastName: 'صالحی' };
const REPLY = 'سلام، پیام شما را دیدیم و در پرونده ثبت کردیم. نتیجه در همین درخواست اعلام می‌شود.';

/**
 * Searches only the list that requestsOf gives for the signed-in customer, so an id outside it
 * ends in the same 404 as an id that doesn't exist.
 */
function ownRequest({ customer, books }: SignedIn, id: string): ServiceRequest {
  const request = requestsOf(customer, books.clock.now()).find((own) => String(own.id) === id);
  if (!request) throw NOT_FOUND;
  return request;
}

/** The request with this id. The id -1 stands for a new draft, which is stored when it is first saved. */
function requestIn(call: SignedIn, serviceId: string, id: string): ServiceRequest {
  const service = SERVICES.find((known) => String(known.id) === serviceId);
  // A service without steps has no form to open, so it is refused like an unknown one.
  const [step] = service?.steps ?? [];
  if (!service || !step) throw NOT_FOUND;
  const now = call.books.clock.now();
  // Built on each call, also when a stored request is asked for. It is dropped then, and nothing
  // is stored by building it.
  const draft = {
    id: -1,
    customer: call.customer,
    service,
    step,
    createdDate: now,
    since: now,
    answers: {},
    rejections: 0,
    comments: [],
  };
  const request = id === NEW ? draft : ownRequest(call, id);
  // Compares the objects, not their ids. A stored request that is opened under the path of another
  // service gets 404 instead of a form that doesn't belong there.
  if (request.service !== service) throw NOT_FOUND;
  return request;
}

/** A request that is started from Home names no product, so it gets the first one. */
function productIn({ body }: SignedIn) {
  // An unknown ProductType finds no product and is refused below just like a product that is
  // switched off.
  const product = body.has('ProductType') ? PRODUCTS.find(({ id }) => id === body.whole('ProductType')) : PRODUCTS[0];
  if (!product?.enabled) throw NOT_OFFERED;
  return product;
}

/**
 * Shared by the form and by the save, so the restriction that the form announces is the one that
 * the POST checks under the same header.
 */
const wantsSignature = ({ isSigned }: Step, { headers }: SignedIn) =>
  !!isSigned && headers.isbiometricsupported === 'true';

function restrictionsOf({ step, service }: ServiceRequest, call: SignedIn) {
  // Absent parts are dropped before joining: a signed step with a code gives BIOMETRIC_OTP, a step
  // with only a code gives OTP, and a step with neither gives an empty text, which becomes null.
  const actionType = [wantsSignature(step, call) && 'BIOMETRIC', step.code && 'OTP'].filter(Boolean).join('_');
  return actionType ? { actionType, actionOtp: step.code, url: `POST-/api/bpms/services/${service.id}/step/**` } : null;
}

export const requestForms = forCustomers({
  'GET /bpms/services': () => SERVICES.map(serviceRecord),

  'GET /loans/inquiries': () => PRODUCTS,

  'GET /bpms/service-requests': ({ books, customer, query }) => ({
    data: requestsOf(customer, books.clock.now())
      .filter(({ service }) => service.key === query.text('key'))
      .map(requestRecord)
      .reverse(),
  }),

  'GET /bpms/services/:service/request/:id': async (call) => {
    const request = requestIn(call, call.params.service, call.params.id);
    const { id, title, headerIcon, config, actions } = request.step;
    // The fields rules and under are taken out here, so they stay on the server and the client
    // gets the rest of each parameter.
    const parameters = (await parametersOf(request, call.books)).map(
      ({ rules: _rules, under: _under, ...parameter }) => parameter,
    );
    return {
      id,
      title,
      headerIcon,
      config,
      actions,
      parameters,
      rejectReason: request.rejectReason,
      restrictions: restrictionsOf(request, call),
    };
  },

  'POST /bpms/services/:service/step/:step': async (call) => {
    const { books, customer, session, body, headers, address, params } = call;
    const request = requestIn(call, params.service, body.text('serviceRequestId'));
    const { step } = request;
    // The path must name the step where the request stands now, so a step can't be jumped over or
    // sent again after the request has moved on. A step without a SUBMIT action takes no answers
    // at all.
    if (String(step.id) !== params.step || !step.actions?.some(({ type }) => type === 'SUBMIT')) throw WRONG_STEP;
    if (wantsSignature(step, call) && !isSignedBy(deviceOf(session), address, headers.signature ?? ''))
      throw NOT_SIGNED;
    // Awaited before the code is used, so answers that are refused here don't reach
    // books.codes.use.
    const answers = await answersWith(body.records('values'), request, books);

    // Held back as a function, because for a step with a code books.codes.use gets it to run. The
    // two ways of saving thus share the same steps.
    const save = () => {
      // Checked again because the request may have moved while the answers were awaited. Of two
      // calls that submit the same step of a stored request, the later one stops here instead of
      // moving it twice.
      if (request.step !== step) throw WRONG_STEP;
      if (String(request.id) === NEW) {
        // Runs before the push, so a product that isn't offered leaves no request behind. Services
        // other than LOAN store no product.
        const product = request.service === LOAN ? productIn(call) : undefined;
        // Object.assign changes the draft itself, so the id returned below is the new one and no
        // longer -1. The push needs requestsOf to hand out the stored list, since an entry in a
        // copy would be lost.
        requestsOf(customer, books.clock.now()).push(Object.assign(request, { product, id: books.nextId() + 1000 }));
      }
      // Set before nextStepOf is called, which therefore gets the request with its new answers.
      request.answers = answers;
      moveTo(request, nextStepOf(request), books.clock.now());
      return { serviceRequestId: request.id };
    };
    return step.code ? books.codes.use(codePurpose(step.code, customer), headers.actionotp, save) : save();
  },

  'POST /bpms/service-request/:id/step/:step': async (call) => {
    // Uses ownRequest and not requestIn, because a draft has no earlier step to return to.
    const request = ownRequest(call, call.params.id);
    const step = request.service.steps.find(({ id }) => String(id) === call.params.step);
    const links = await parametersOf(request, call.books);
    // Going back is possible only to a step that the current form links to with an editable
    // parameter. Belonging to the service is not enough.
    if (!step || !links.some(({ config }) => config?.editable && config.stepId === step.id)) throw NOT_EDITABLE;
    moveTo(request, step, call.books.clock.now());
    return {};
  },

  'GET /bpms/comments': (call) => {
    const { firstName, lastName } = call.customer;
    // Holds back comments dated later than now, which keeps a staff reply hidden until its time
    // comes. The newest come first, and of two with the same date the higher id does. The filter
    // makes a new array, so sorting leaves the stored order alone.
    return {
      data: ownRequest(call, call.query.text('serviceRequestId'))
        .comments.filter(({ createdDate }) => createdDate <= call.books.clock.now())
        .sort((a, b) => b.createdDate - a.createdDate || b.id - a.id)
        .map(({ isStaffs, ...comment }) => ({
          ...comment,
          ...(isStaffs ? { senderBackOfficeUser: STAFF } : { senderUser: { firstName, lastName } }),
        })),
    };
  },

  'POST /bpms/comments': (call) => {
    const { books, body } = call;
    const { comments } = ownRequest(call, body.text('serviceRequestId'));
    const now = books.clock.now();
    // Dated exactly now, so the message itself doesn't count as a coming reply in the check below.
    // With a first message at time t, the reply is dated t + STAFF_MS, and a second message
    // halfway there finds it and adds none.
    comments.push({ id: books.nextId(), message: body.text('message'), createdDate: now, isStaffs: false });
    // The reply is stored at once with a later date. Until then, one reply answers all messages.
    if (!comments.some(({ createdDate }) => createdDate > now))
      comments.push({ id: books.nextId(), message: REPLY, createdDate: now + STAFF_MS, isStaffs: true });
    return {};
  },

  'POST /files/upload': ({ books, customer, files: { file } }) => {
    if (!file) throw NO_FILE;
    return { id: Number(books.files.keep(file, customer)), mimeType: file.type };
  },
});
