/** Time limit for each test. On a busy machine, what takes seconds elsewhere may take a minute. */
jest.setTimeout(120_000);
