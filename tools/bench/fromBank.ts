// All imports are in one file, because each `tsImport` loads new copies of the bank's modules, with separate data.
export { contactsOf } from '../../bank/books/contacts';
export { depositNumber, iban } from '../../bank/books/numbers';
export { homeOf, WIDGETS } from '../../bank/routes/widgetcatalogue';
export { PASSWORD, PEOPLE } from '../../bank/seed/people';
export { serve } from '../../bank/serve';
export { partyOf } from '../../bank/views/parties';
