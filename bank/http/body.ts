import type { IncomingMessage } from 'node:http';
import { Fields } from './fields';
import type { Upload } from '../books/files';

export type Body = { body: Fields; files: Record<string, Upload> };

/** Reads what came with a request: JSON or a form with files. What can't be read counts as not sent. */
export async function readBody(request: IncomingMessage): Promise<Body> {
  const chunks: Buffer[] = [];
  for await (const chunk of request as AsyncIterable<Buffer>) chunks.push(chunk);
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
