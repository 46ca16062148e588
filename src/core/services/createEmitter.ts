/** Listeners by event. One that fails is logged and keeps nobody else from hearing. */
export const createEmitter = <Events extends Record<string, unknown>>() => {
  type Listener<Event extends keyof Events> = (payload: Events[Event]) => void;
  const listeners = new Map<keyof Events, Set<Listener<any>>>();

  return {
    on<Event extends keyof Events>(event: Event, listener: Listener<Event>) {
      if (!listeners.has(event)) listeners.set(event, new Set());
      listeners.get(event)!.add(listener);
    },
    removeListener<Event extends keyof Events>(event: Event, listener: Listener<Event>) {
      listeners.get(event)?.delete(listener);
    },
    emit<Event extends keyof Events>(event: Event, payload: Events[Event]) {
      for (const listener of [...(listeners.get(event) ?? [])]) {
        try {
          listener(payload);
        } catch (error) {
          console.error(`LISTENER ERROR: ${String(event)}`, error);
        }
      }
    },
  };
};
