import type { Customer } from './customers';

export type Upload = { name: string; type: string; content: Buffer };

/** What customers have sent in and what the bank shows them. A file without an owner is for everybody who is signed in. */
export class Files {
  private readonly files: { file: Upload; owner?: Customer }[] = [];

  keep(file: Upload, owner?: Customer): string {
    return String(this.files.push({ file, owner }));
  }

  find(id: string, reader: Customer): Upload | undefined {
    const found = this.files[Number(id) - 1];
    return found && (!found.owner || found.owner === reader) ? found.file : undefined;
  }
}
