import { Refusal } from './refusal';

/**
 * Reads the fields of a body or a query, which come from outside. If a field is missing or has another type, the
 * request is refused with 400.
 */
export class Fields {
  constructor(readonly all: Readonly<Record<string, unknown>>) {}

  static of(value: unknown): Fields {
    return new Fields(typeof value === 'object' && value !== null && !Array.isArray(value) ? { ...value } : {});
  }

  has(name: string): boolean {
    return this.all[name] !== undefined && this.all[name] !== null && this.all[name] !== '';
  }

  text(name: string, otherwise?: string): string {
    if (!this.has(name) && otherwise !== undefined) return otherwise;
    const value = this.all[name];
    if (typeof value === 'string' && value !== '') return value;
    if (typeof value === 'number') return String(value);
    throw unreadable(name);
  }

  /** A whole number that isn't negative. A text of digits is accepted too. */
  whole(name: string, otherwise?: number): number {
    if (!this.has(name) && otherwise !== undefined) return otherwise;
    const value = Number(this.text(name));
    if (!Number.isSafeInteger(value) || value < 0) throw unreadable(name);
    return value;
  }

  flag(name: string): boolean {
    return this.all[name] === true || this.all[name] === 'true';
  }

  list(name: string): unknown[] {
    const value = this.all[name];
    if (!Array.isArray(value)) throw unreadable(name);
    return value;
  }

  record(name: string): Fields {
    if (!this.has(name)) throw unreadable(name);
    return Fields.of(this.all[name]);
  }

  records(name: string): Fields[] {
    return this.list(name).map(Fields.of);
  }
}

const unreadable = (name: string) =>
  new Refusal(400, 'INVALID_FIELD', 'اطلاعات ناقص', 'اطلاعات فرستاده‌شده کامل یا درست نیست.', { field: name });
