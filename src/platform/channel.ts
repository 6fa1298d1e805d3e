type Listener<Value> = (value: Value) => void;

/** Carries what the device has for the app. What comes before anybody listens waits for the first listener. */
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
