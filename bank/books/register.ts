import { Refusal } from '../http/refusal';
import { codeOf, type Customer } from './customers';

/** Everybody the bank knows, by national code or foreigner's identity number. */
export class Register {
  readonly customers: Customer[] = [];
  /** The mobile numbers of people who want to sign up. They must first type the code that is sent to that number. */
  private readonly expected = new Map<string, string>();

  add(customer: Omit<Customer, 'id'>): Customer {
    const added = { id: this.customers.length + 1, ...customer };
    this.customers.push(added);
    return added;
  }

  find(identifier: string): Customer | undefined {
    return this.customers.find((customer) => codeOf(customer) === identifier);
  }

  search(isMeant: (customer: Customer) => boolean): Customer | undefined {
    return this.customers.find(isMeant);
  }

  expect(identifier: string, phoneNumber: string): void {
    if (!/^\d{8,12}$/.test(identifier) || !/^09\d{9}$/.test(phoneNumber)) {
      throw new Refusal(400, 'INVALID_IDENTITY', 'اطلاعات نادرست', 'کد ملی یا شماره همراه درست نیست.');
    }
    this.expected.set(identifier, phoneNumber);
  }

  /** Signs up somebody who has confirmed his mobile number. */
  welcome(identifier: string): Customer {
    const isNationalCode = identifier.length === 10;
    return this.add({
      nationalCode: isNationalCode ? identifier : '',
      foreignId: isNationalCode ? '' : identifier,
      firstName: 'مشتری',
      lastName: 'تازه',
      birthDate: '1990-03-21',
      phoneNumber: this.expected.get(identifier) ?? '',
      ownsPhoneNumber: true,
      cif: null,
      password: null,
      identity: { state: 'KNOWN', until: 0, next: 'ACCEPTED' },
    });
  }
}
