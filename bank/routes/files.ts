import { Refusal } from '../http/refusal';
import { Download, forAnyone, type Call } from '../http/routing';

const NOT_FOUND = new Refusal(404, 'FILE_NOT_FOUND', 'فایل پیدا نشد', 'این فایل در دسترس شما نیست.');

/** The app loads pictures by their address alone, without headers, so the address contains a separate token. */
function download({ books, query }: Call, id: string): Download {
  const session = books.sessions.find(query.text('fileToken', ''), 'file');
  const file = session && books.files.find(id, session.customer);
  if (!file) throw NOT_FOUND;
  return new Download(file.type, file.content);
}

export const files = forAnyone({
  'GET /files/get/:id': (request) => download(request, request.params.id),
  'GET /customers/v2/define/files/get/:id': (request) => download(request, request.params.id),
  'GET /user/profile/avatar/:id': (request) => download(request, request.params.id),
});
