export type Sms = { phoneNumber: string; text: string; code?: string };

/** The customers' phones: every SMS the bank sends arrives here. */
export class Phones {
  readonly received: Sms[] = [];
  private readonly listeners = new Set<(sms: Sms) => void>();

  send(sms: Sms): void {
    this.received.push(sms);
    this.listeners.forEach((listener) => listener(sms));
  }

  onSms(listener: (sms: Sms) => void): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }
}
