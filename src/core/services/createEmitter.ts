type Listener = () => void;

/** Calls listeners by event. If one fails, the error is logged and the others are still called. */
export const createEmitter = <Event extends string>() => {
  const listeners = new Map<Event, Set<Listener>>();

  return {
    on(event: Event, listener: Listener) {
      if (!listeners.has(event)) listeners.set(event, new Set());
      listeners.get(event)!.add(listener);
    },
    removeListener(event: Event, listener: Listener) {
      listeners.get(event)?.delete(listener);
    },
    emit(event: Event) {
      for (const listener of [...(listeners.get(event) ?? [])]) {
        try {
          listener();
        } catch (error) {
          console.error(`LISTENER ERROR: ${event}`, error);
        }
      }
    },
  };
};
