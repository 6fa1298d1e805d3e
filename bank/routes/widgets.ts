/*
 * Serves the customer's home page widgets: the catalogue, the customer's own list, and the data
 * and options behind one widget. The placed widgets live in `homeOf(customer).widgets`, which the
 * POST replaces, the PUT changes in place and the other `mine` and `:id` routes read. A route with
 * an `:id` first finds the widget through `placed`, among this customer's own, and then uses its
 * type to reach the definition in `WIDGETS`. Handlers pass the request itself wherever a
 * `Household` is expected.
 */
import { split } from '../books/favourites';
import { forCustomers, type SignedIn } from '../http/admission';
import { Refusal } from '../http/refusal';
import { hasPage } from './homewidgetsPartners';
import { homeOf, isOffered, WIDGETS, type Choice, type Household, type Placed, type Widget } from './widgetcatalogue';

/**
 * One instance, made at load, is thrown for every failed lookup here, so an unknown type and an
 * unknown id look the same to the app.
 */
const NOT_FOUND = new Refusal(404, 'WIDGET_NOT_FOUND', 'ویجت پیدا نشد', 'این ویجت دیگر در صفحه خانه نیست.');

/** The id of a widget in the catalogue is its position there. */
const catalogue = Object.entries(WIDGETS).map(([type, widget], index) => ({ id: index + 1, type, widget }));

function widgetOf(type: string): Widget {
  const widget = WIDGETS[type];
  if (!widget) throw NOT_FOUND;
  return widget;
}

/**
 * Ids are compared as text because the route gives a string: '7' finds widget 7, but '07' doesn't.
 */
function placed({ customer }: SignedIn, id: string): Placed {
  const found = homeOf(customer).widgets.find((entry) => String(entry.id) === id);
  if (!found) throw NOT_FOUND;
  return found;
}

/** The items that the customer has chosen for a widget, or else the first ones. */
function choiceOf({ type, userConfig }: Placed, household: Household): Choice {
  // A saved empty choice stays empty, since `??` replaces only null and undefined. With nothing
  // saved, a `length` of 3 and five items give the ids of the first three.
  const { choices, length } = widgetOf(type);
  return (
    userConfig.choice ??
    choices?.(household)
      .slice(0, length)
      .map(({ id }) => id) ??
    []
  );
}

/**
 * `defaultConfig` and `details` are spread last in their objects, so a catalogue entry can
 * override the values computed here.
 */
function entry({ id, type, userConfig }: Placed, household: Household) {
  const { title, icon, size, length = 1, choices, defaultConfig, details } = widgetOf(type);
  // This counts everything the customer could pick from, not what is picked.
  const totalLength = choices?.(household).length ?? length;
  return {
    id,
    userConfig,
    widget: {
      id: catalogue.find((item) => item.type === type)?.id,
      type,
      title,
      icon,
      actions: [],
      defaultConfig: { availableSizes: [size], size, ...defaultConfig },
      dataLength: length,
      filterMaxLength: length,
      totalLength,
      hasMetaData: hasPage(type),
      ...details,
    },
  };
}

/**
 * Catalogue ids are given before the filter runs, so they don't shift: when widget 2 isn't
 * offered, the list goes 1, 3.
 */
export const widgets = forCustomers({
  'GET /widgets': (request) =>
    catalogue
      .filter(({ type }) => isOffered(request, type))
      .map(({ id, widget: { title, icon } }) => ({ id, title, icon })),

  'GET /widgets/mine': (request) =>
    homeOf(request.customer)
      .widgets.filter(({ type }) => isOffered(request, type))
      .map((widget) => entry(widget, request)),

  'POST /widgets/mine': (request) => {
    const { books, customer, body } = request;
    const home = homeOf(customer);
    // Widgets that aren't offered now are left out of `GET /widgets/mine`, so the app can't send
    // them back. They are kept here, or each save would drop them.
    const hidden = home.widgets.filter(({ type }) => !isOffered(request, type));
    // The new list is complete before it is assigned, so `placed` still searches the old one, and
    // an unknown id leaves the home as it was. An offered widget that the app doesn't send is
    // removed.
    home.widgets = hidden.concat(
      body.records('changedWidgets').map((change) => {
        const id = change.text('id');
        // The id means two things: for a 'userWidget' it is a placed widget, which keeps its id
        // and configuration, and otherwise a position in the catalogue.
        if (change.text('type') === 'userWidget') return placed(request, id);
        const added = catalogue.find((item) => String(item.id) === id);
        if (!added) throw NOT_FOUND;
        return { id: books.nextId(), type: added.type, userConfig: {} };
      }),
    );
  },

  'PUT /widgets/:id': (request) => {
    const config = request.body.record('userConfig');
    const widget = placed(request, request.params.id);
    const read = (value: unknown) => (widgetOf(widget.type).choices ? Number(value) : String(value));
    // Without a choice this stays undefined, which makes `choiceOf` fall back to the first items.
    const choice = config.has('choice') ? config.list('choice').map(read) : undefined;
    widget.userConfig = { size: config.text('size', 'L'), choice };
  },

  'GET /widgets/data/:id': (request) => {
    const widget = placed(request, request.params.id);
    return widgetOf(widget.type).data(request, choiceOf(widget, request));
  },

  'GET /widgets/data/meta/:id': (request) => {
    const { type } = placed(request, request.params.id);
    if (!hasPage(type)) throw NOT_FOUND;
    return `http://${request.headers.host}/api/partners/${type}`;
  },

  'GET /widgets/option/:id': (request) => {
    const widget = placed(request, request.params.id);
    return split(widgetOf(widget.type).choices?.(request) ?? [], choiceOf(widget, request).map(Number));
  },
});
