// During development the page comes from the bundler, and its requests are passed on to the practice bank. So both have
// the same origin, as in production.
const { request } = require('node:http');

exports.toBank = (port) => (incoming, answer, next) => {
  if (!incoming.url.startsWith('/api/')) return next();
  const { method, url, headers } = incoming;
  const call = request({ host: '127.0.0.1', port, method, path: url, headers }, (reply) => {
    answer.writeHead(reply.statusCode, reply.headers);
    reply.pipe(answer);
  });
  call.on('error', () => answer.writeHead(502).end());
  incoming.pipe(call);
};
