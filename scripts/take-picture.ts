// Retakes the README's picture, from the app built by `npm run build`: npx tsx scripts/take-picture.ts
import {startDemoSite} from '../demo-site/server';
import {logIn} from '../e2e/logIn';
import {switchOnPhone} from '../e2e/phone';

/**
 * Logs in to a private demo site on a simulated phone and photographs three screens: the agenda, a
 * contact and an event. The pictures stay in memory as base64 until the same browser page shows
 * them side by side for the final screenshot.
 */
const takePictures = async () => {
  const site = await startDemoSite({site: 'private'});
  const phone = await switchOnPhone({height: 760});
  const {page} = phone;
  const pictures: string[] = [];
  const takePicture = async () => {
    await page.waitForLoadState('networkidle');
    await page.waitForTimeout(1000); // Pages slide in and photos load.
    pictures.push((await page.screenshot()).toString('base64'));
  };
  try {
    await logIn(phone, site);
    await page.getByTestId('AgendaItem').first().waitFor();
    await takePicture();

    await page.getByRole('tab', {name: 'Contacts'}).click();
    await page
      .getByTestId(/^ContactRow/)
      .first()
      .waitFor();
    // A person with a photo, a phone number and an e-mail address.
    const {tables} = site.site;
    // `where(…)[0]` is undefined for a contact without a phone or e-mail entry, which drops that
    // contact. Sorting by name makes the choice independent of the table's order.
    const person = tables
      .all('Contact')
      .filter(
        ({id, image_URL}) => image_URL && ['Phone', 'Email'].every((kind) => tables.where(kind, 'contact_id', id)[0]),
      )
      .sort((a, b) => String(a.display_name).localeCompare(String(b.display_name)))[0];
    await page.getByTestId(`ContactRow.${person.id}`).click();
    await page.getByTestId('HeaderButtonsRow.more').waitFor();
    await takePicture();

    await page.goBack();
    await page.getByRole('button', {name: 'Menu'}).filter({visible: true}).click();
    await page.getByText('Events', {exact: true}).filter({visible: true}).click();
    await page.getByText('Open-air cinema').first().click();
    await page.getByTestId('page-fernhop.events.EventDetails').waitFor();
    await takePicture();

    // Data URLs hold the pictures themselves, so the page set below loads nothing from the site.
    const phones = pictures.map((picture) => `<img src="data:image/png;base64,${picture}">`);
    // The widths add up: three pictures of 188 and two gaps of 15 make 594, and the padding of 3
    // on both sides makes 600.
    await page.setViewportSize({width: 600, height: 400});
    await page.setContent(`<style>
      body {margin: 0; display: flex; gap: 15px; padding: 3px; width: 594px}
      img {width: 188px; border-radius: 12px; box-shadow: 0 0 0 1px #8884}
    </style>${phones.join('')}`);
    // Without `omitBackground` the rounded corners would show white instead of being transparent.
    await page.locator('body').screenshot({path: 'docs/app.png', omitBackground: true});
  } finally {
    await phone.switchOff();
    await site.close();
  }
};

void takePictures();
