/** Waits until a condition is met that can't be seen on the page. */
export const until = async (condition: () => unknown) => {
  const end = Date.now() + 20_000;
  while (!(await condition())) {
    if (Date.now() > end) throw new Error(`Timed out while waiting for ${condition}`);
    await new Promise((resolve) => setTimeout(resolve, 30));
  }
};
