/** For tests: returns the processor time of a function in milliseconds. Other programs don't affect it. */
export const processorTime = (run: () => void) => {
  const before = process.cpuUsage();
  run();
  return process.cpuUsage(before).user / 1000;
};
