/*
 * Loads the bank's TypeScript modules through tsx, serves the given build and adds shortcuts to
 * what the server returns. They change the books directly, in this process, without going through
 * the app's pages.
 */
import { tsImport } from 'tsx/esm/api';

/** Starts the practice bank with a build of the app. Returns what the measurements need to know of Sara's accounts. */
export async function openBank(site) {
  const { serve, PEOPLE, PASSWORD, WIDGETS, contactsOf, depositNumber, homeOf, iban, partyOf } = await tsImport(
    './fromBank.ts',
    import.meta.url,
  );
  const bank = await serve(site);
  const { sara } = PEOPLE;
  // Looked up on every call instead of being kept, because the benchmark resets the bank before
  // each round.
  const customer = () => bank.steer.customer(sara.nationalCode);
  const account = () => bank.steer.books.ledger.accountsOf(customer())[0];
  const employer = { number: '', name: 'کارفرما', contactType: 'IBAN' };
  return {
    ...bank,
    sara,
    password: PASSWORD,
    friend: { name: 'رضا کریمی', number: depositNumber(2200145) },
    account,
    // Written as the page shows it, since the measurements look for an element with exactly this
    // text: 1234567 becomes 1٬234٬567.
    balance: () => account().balance.toLocaleString('en').replaceAll(',', '٬'),
    payIn: (description) =>
      bank.steer.books.ledger.move({
        kind: 'SALARY',
        amount: 1000,
        from: employer,
        to: partyOf(account()),
        description,
      }),
    // Skips the types already on Home, so calling it again in a later round adds no duplicates.
    addAllWidgets() {
      const { widgets } = homeOf(customer());
      for (const type of Object.keys(WIDGETS))
        if (!widgets.some((placed) => placed.type === type))
          widgets.push({ id: bank.steer.books.nextId(), type, userConfig: {} });
    },
    saveDestination: (name, id) =>
      contactsOf(customer()).push({
        id: 100_000 + id,
        name,
        title: name,
        number: iban(String(id), '013'),
        contactType: 'IBAN',
      }),
  };
}
