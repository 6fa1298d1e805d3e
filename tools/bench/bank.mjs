import { tsImport } from 'tsx/esm/api';

/** The practice bank with a build of the app, and what the measurements need of Sara's books. */
export async function openBank(site) {
  const { serve, PEOPLE, PASSWORD, contactsOf, depositNumber, iban, partyOf } = await tsImport(
    './fromBank.ts',
    import.meta.url,
  );
  const bank = await serve(site);
  const { sara } = PEOPLE;
  const customer = () => bank.steer.customer(sara.nationalCode);
  const account = () => bank.steer.books.ledger.accountsOf(customer())[0];
  const employer = { number: '', name: 'کارفرما', contactType: 'IBAN' };
  return {
    ...bank,
    sara,
    password: PASSWORD,
    friend: { name: 'رضا کریمی', number: depositNumber(2200145) },
    account,
    balance: () => account().balance.toLocaleString('en').replaceAll(',', '٬'),
    payIn: (description) =>
      bank.steer.books.ledger.move({
        kind: 'SALARY',
        amount: 1000,
        from: employer,
        to: partyOf(account()),
        description,
      }),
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
