/** Operations on one key follow each other, whether or not the one before succeeds. Those on other keys don't wait. */
export const createTurns = () => {
  const lastOfKey = new Map<string, Promise<unknown>>();
  return {
    /** What still runs, by key. */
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
