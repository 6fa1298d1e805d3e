export type Sms = { phoneNumber: string; text: string; code?: string };

/** The customers' phones, which receive every SMS of the bank. */
export class Phones {
  private readonly listeners = new Set<(sms: Sms) => void>();
  private unread: Sms[] = [];

  send(sms: Sms): void {
    this.unread.push(sms);
    this.listeners.forEach((listener) => listener(sms));
  }

  onSms(listener: (sms: Sms) => void): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  /** The newest code that nobody has read yet, or else the next one that arrives. */
  async readCode(phoneNumber: string): Promise<string> {
    const isCode = (sms: Sms) => sms.phoneNumber === phoneNumber && sms.code !== undefined;
    const sms = this.unread.filter(isCode).pop() ?? (await this.next(isCode));
    this.unread = this.unread.filter((other) => !isCode(other));
    return sms.code ?? '';
  }

  private next(isWanted: (sms: Sms) => boolean): Promise<Sms> {
    return new Promise((resolve) => {
      const stop = this.onSms((sms) => {
        if (!isWanted(sms)) return;
        stop();
        resolve(sms);
      });
    });
  }
}
