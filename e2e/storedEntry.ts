import type {Page} from 'playwright-core';

/** Calls a method of the IndexedDB store in which the app keeps its data. */
const callStore = <Result>(page: Page, method: 'getAllKeys' | 'get' | 'put', ...given: string[]) =>
  page.evaluate(
    ([name, values]) =>
      new Promise<Result>((resolve) => {
        const opening = indexedDB.open('keyval-store');
        opening.onsuccess = () => {
          const transaction = opening.result.transaction('keyval', 'readwrite');
          const request = (transaction.objectStore('keyval') as any)[name](...values);
          transaction.oncomplete = () => {
            opening.result.close();
            resolve(request.result);
          };
        };
      }),
    [method, given] as const,
  );

/** Returns the keys of everything that the app has stored. */
export const readStoredNames = (page: Page) => callStore<string[]>(page, 'getAllKeys');

export const readStored = (page: Page, key: string) => callStore<string | undefined>(page, 'get', key);

export const writeStored = (page: Page, key: string, value: string) => callStore<string>(page, 'put', value, key);
