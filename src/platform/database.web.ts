/**
 * The browser's IndexedDB. Unlike `localStorage` it can also store keys that scripts can use to sign and encrypt, but
 * can't read.
 */
const STORE = 'device';
let opened: Promise<IDBDatabase> | undefined;

const open = () =>
  new Promise<IDBDatabase>((done, fail) => {
    const request = indexedDB.open('tavoro', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onerror = () => fail(request.error);
    request.onsuccess = () => {
      // A browser that is short of memory closes the database. The next call opens it again.
      request.result.onclose = () => (opened = undefined);
      done(request.result);
    };
  });

const connection = () =>
  (opened ??= open().catch((error) => {
    opened = undefined;
    throw error;
  }));

type Work<Result> = (store: IDBObjectStore, answer: (result: Result) => void) => void;

const attempt = async <Result>(opening: Promise<IDBDatabase>, mode: IDBTransactionMode, work: Work<Result>) => {
  const transaction = (await opening).transaction(STORE, mode);
  return new Promise<Result>((done, fail) => {
    let result: Result;
    transaction.oncomplete = () => done(result);
    transaction.onabort = () => fail(transaction.error);
    work(transaction.objectStore(STORE), (found) => (result = found));
  });
};

/**
 * Safari can close the database without an event. Only the next call notices, so after a failure the database is opened
 * anew for one more try. Whatever is done with it below can be done twice.
 */
const run = async <Result>(mode: IDBTransactionMode, work: Work<Result>) => {
  const used = connection();
  try {
    return await attempt(used, mode, work);
  } catch {
    if (opened === used) opened = undefined;
    return attempt(connection(), mode, work);
  }
};

export const database = {
  get: <Value>(key: string) =>
    run<Value | undefined>('readonly', (store, answer) => {
      const request = store.get(key);
      request.onsuccess = () => answer(request.result);
    }),

  set: (key: string, value: unknown) => run<void>('readwrite', (store) => void store.put(value, key)),

  remove: (key: string) => run<void>('readwrite', (store) => void store.delete(key)),

  /**
   * Returns the stored value; if there is none, stores the offered one. If two pages call this at once, both get the
   * same value.
   */
  getOrSet: <Value>(key: string, offered: Value) =>
    run<Value>('readwrite', (store, answer) => {
      const request = store.get(key);
      request.onsuccess = () => {
        if (request.result === undefined) store.put(offered, key);
        answer(request.result ?? offered);
      };
    }),
};
