import { recordsIn } from '@/core/util/records';
import type { PickedDocument } from '@/platform/documentpicker/types';
import { INPUT_TYPE, VALIDATION_TYPE } from '../enums';
import type { StepParameter, UploadResult } from '../requestTypes';

/** A file of a field. It was picked on this device, or the bank has it already, and then only `uploadData` is set. */
export interface FileEntry extends Partial<PickedDocument> {
  key: string;
  uploadData?: UploadResult;
  hasFailed?: boolean;
}

const MEGABYTE = 1_000_000;
const FILE_TYPES: readonly string[] = [INPUT_TYPE.FILE, INPUT_TYPE.IMAGE, INPUT_TYPE.VIDEO];

export const isFileField = ({ type }: StepParameter) => FILE_TYPES.includes(type);

export const filesIn = (value: unknown) => (Array.isArray(value) ? (value as FileEntry[]) : []);

/** The files that the bank lists as JSON. Empty if the text isn't such a list. */
export function storedFiles(text: unknown): FileEntry[] {
  try {
    const records = recordsIn(JSON.parse(String(text)) as UploadResult[]);
    return records.map((uploadData, index) => ({ key: `stored-${index}`, uploadData }));
  } catch (error) {
    if (error instanceof SyntaxError) return [];
    throw error;
  }
}

export const megabytes = (bytes: number) => (bytes / MEGABYTE).toFixed(2);

/** The size limit in megabytes, as it is shown. */
export function sizeLimitOf({ validations }: StepParameter): string {
  const bytes = Number(recordsIn(validations).find(({ key }) => key === VALIDATION_TYPE.SIZE)?.value);
  return bytes > 0 ? megabytes(bytes) : '5';
}

export const isTooLarge = ({ size = 0 }: FileEntry, limit: string) => size / MEGABYTE > Number(limit);

export const uploadNameOf = ({ name = 'cameraImage' }: Pick<FileEntry, 'name'>) =>
  name.split('.').slice(0, -1).join('');

export const subtypeOf = (mimeType?: string | null) => mimeType?.split('/').at(-1);
