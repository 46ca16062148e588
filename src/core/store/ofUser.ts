type Memory = {clear(): void};

const memories = new Set<Memory>();

/**
 * For what a worker remembers beside the state, such as writes whose answer got lost. It is emptied when the user changes:
 * the next one may know other records by the same ids.
 */
export const ofUser = <Kind extends Memory>(memory: Kind): Kind => {
  memories.add(memory);
  return memory;
};

export const forgetUser = (): void => memories.forEach((memory) => memory.clear());
