type Memory = {clear(): void};

const memories = new Set<Memory>();

/**
 * Registers a map or set that a worker keeps outside the store, such as writes whose response was lost. It is cleared
 * when the user changes, since the next one's site may use the same ids for other records.
 */
export const perUser = <Kind extends Memory>(memory: Kind): Kind => {
  memories.add(memory);
  return memory;
};

export const clearPerUser = (): void => memories.forEach((memory) => memory.clear());
