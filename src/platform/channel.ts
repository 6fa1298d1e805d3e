type Listener<Value> = (value: Value) => void;

/** Passes events of the device to the app. Those that come before anybody listens wait for the first listener. */
export const newChannel = <Value>() => {
  const listeners = new Set<Listener<Value>>();
  let waiting: Value[] = [];
  return {
    send: (value: Value) => {
      if (listeners.size === 0) waiting.push(value);
      else for (const listener of [...listeners]) listener(value);
    },
    listen: (listener: Listener<Value>) => {
      listeners.add(listener);
      const missed = waiting;
      waiting = [];
      missed.forEach((value) => listener(value));
      return () => void listeners.delete(listener);
    },
  };
};
