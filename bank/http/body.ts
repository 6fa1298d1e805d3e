import type { IncomingMessage } from 'node:http';
import { Fields } from './fields';
import { Refusal } from './refusal';
import type { Upload } from '../books/files';

export type Body = { body: Fields; files: Record<string, Upload>; refusal?: Refusal };

/** The largest thing that the app sends is the identity video: twenty seconds, about 7 MB. */
export const LARGEST_BODY = 16 * 1024 * 1024;
const TOO_LARGE = new Refusal(413, 'PAYLOAD_TOO_LARGE', 'حجم بیش از حد', 'حجم اطلاعات ارسالی بیشتر از حد مجاز است.');

/** Reads the body of a request: JSON or a form with files. A body that can't be read counts as empty. */
export async function readBody(request: IncomingMessage): Promise<Body> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    // The rest of a body that is too large is read and dropped. If the connection were closed, the sender would never
    // see the answer.
    if (size <= LARGEST_BODY) chunks.push(chunk);
  }
  if (size > LARGEST_BODY) return { body: Fields.of({}), files: {}, refusal: TOO_LARGE };
  const content = Buffer.concat(chunks);
  const type = request.headers['content-type'] ?? '';
  try {
    return type.startsWith('multipart/form-data') ? await readForm(content, type) : readJson(content);
  } catch {
    return readJson(Buffer.alloc(0));
  }
}

function readJson(content: Buffer): Body {
  const value: unknown = content.length ? JSON.parse(content.toString()) : {};
  return { body: Fields.of(value), files: {} };
}

async function readForm(content: Buffer, type: string): Promise<Body> {
  const form = await new Response(new Uint8Array(content), { headers: { 'Content-Type': type } }).formData();
  const texts: Record<string, string> = {};
  const files: Record<string, Upload> = {};
  for (const [name, value] of form) {
    if (typeof value === 'string') texts[name] = value;
    else files[name] = { name: value.name, type: value.type, content: Buffer.from(await value.arrayBuffer()) };
  }
  return { body: Fields.of(texts), files };
}
