/** For what no element on the page tells of: asks until it is so. */
export const until = async (isSo: () => unknown) => {
  const end = Date.now() + 20_000;
  while (!(await isSo())) {
    if (Date.now() > end) throw new Error(`Waited in vain: ${isSo}`);
    await new Promise((next) => setTimeout(next, 30));
  }
};
