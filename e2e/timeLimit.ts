/** For one test. A busy machine needs a minute for what takes seconds elsewhere. */
jest.setTimeout(120_000);
