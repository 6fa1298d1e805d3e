/** What a handler throws when the bank says no. The customer reads `title` and `message`; the app reacts to `code`. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    readonly title: string,
    message: string,
    readonly additionalData?: unknown,
  ) {
    super(message);
  }

  get body() {
    const { code, title, message, status, additionalData } = this;
    return { code, title, message, status, additionalData };
  }
}
