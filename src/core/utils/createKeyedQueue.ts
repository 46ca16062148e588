/** Runs operations on the same key one after the other, even if one fails. Those on other keys don't wait. */
export const createKeyedQueue = () => {
  const lastOfKey = new Map<string, Promise<unknown>>();
  return {
    /** The last operation of each key, until it has ended. */
    lastOfKey,
    inTurn: <Result>(key: string, operation: () => Promise<Result>): Promise<Result> => {
      const turn = (lastOfKey.get(key) ?? Promise.resolve()).then(operation, operation);
      lastOfKey.set(key, turn);
      const end = () => {
        if (lastOfKey.get(key) === turn) lastOfKey.delete(key);
      };
      turn.then(end, end);
      return turn;
    },
  };
};
