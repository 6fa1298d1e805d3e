// One file, since each `tsImport` gets its own copy of the bank's modules, and with it of what they remember.
export { contactsOf } from '../../bank/books/contacts';
export { depositNumber, iban } from '../../bank/books/numbers';
export { homeOf, WIDGETS } from '../../bank/routes/widgetcatalogue';
export { PASSWORD, PEOPLE } from '../../bank/seed/people';
export { serve } from '../../bank/serve';
export { partyOf } from '../../bank/views/parties';
