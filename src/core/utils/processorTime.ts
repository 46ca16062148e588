/** For tests: how many milliseconds the processor works at something. A clock counts what else the machine does, too. */
export const processorTime = (run: () => void) => {
  const before = process.cpuUsage();
  run();
  return process.cpuUsage(before).user / 1000;
};
