import type { Customer } from './customers';

export type Upload = { name: string; type: string; content: Buffer };

/**
 * Files that customers have uploaded and files that the bank shows them. A file without an owner can be read by
 * everybody who is signed in.
 */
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
