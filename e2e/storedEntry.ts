import type {Page} from 'playwright-core';

/** Names of all that the app has stored. */
export const readStoredNames = (page: Page): Promise<string[]> =>
  page.evaluate(
    () =>
      new Promise<string[]>((end) => {
        const opening = indexedDB.open('keyval-store');
        opening.onsuccess = () => {
          const reading = opening.result.transaction('keyval').objectStore('keyval').getAllKeys();
          reading.onsuccess = () => {
            opening.result.close();
            end(reading.result.map(String));
          };
        };
      }),
  );

/** An entry of the app's storage, as it stands there. */
export const readStored = (page: Page, key: string): Promise<string | undefined> =>
  page.evaluate(
    (wanted) =>
      new Promise<string | undefined>((end) => {
        const opening = indexedDB.open('keyval-store');
        opening.onsuccess = () => {
          const reading = opening.result.transaction('keyval').objectStore('keyval').get(wanted);
          reading.onsuccess = () => {
            opening.result.close();
            end(reading.result);
          };
        };
      }),
    key,
  );

export const writeStored = (page: Page, key: string, value: string): Promise<void> =>
  page.evaluate(
    ([name, text]) =>
      new Promise<void>((end) => {
        const opening = indexedDB.open('keyval-store');
        opening.onsuccess = () => {
          const transaction = opening.result.transaction('keyval', 'readwrite');
          transaction.objectStore('keyval').put(text, name);
          transaction.oncomplete = () => {
            opening.result.close();
            end();
          };
        };
      }),
    [key, value],
  );
