// While developing, the page comes from the bundler and its calls go to the practice bank: one origin, as when installed.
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
