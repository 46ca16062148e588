/** Waits until a condition is met that can't be seen on the page. */
export const until = async (isSo: () => unknown) => {
  const end = Date.now() + 20_000;
  while (!(await isSo())) {
    if (Date.now() > end) throw new Error(`Timed out while waiting for ${isSo}`);
    await new Promise((resolve) => setTimeout(resolve, 30));
  }
};
