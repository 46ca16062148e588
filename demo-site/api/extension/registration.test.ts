/*
 * Tests event registration over HTTP against a running demo site, for members, paying members and
 * visitors. One site with 60 contacts serves the whole file and is reset before each test, so a
 * registration made in one test cannot block the next. Most checks read the API's replies; the
 * payment test also reads the Participant table directly, because the status changes there when
 * pages are opened.
 */
import {startDemoSite, type DemoSite} from '../../server';
import {connect, postForm} from '../../testClient';

let demo: DemoSite;

beforeAll(async () => {
  demo = await startDemoSite({contacts: 60});
});
afterAll(() => demo.close());
beforeEach(() => demo.reset());

/**
 * Looks the id up by title; a title that no event has throws here, before any request is sent.
 */
const eventId = (title: string) => demo.site.tables.all('Event').find((event) => event.title === title)!.id;
const statusOf = (contactId: string, event: string) =>
  demo.site.tables.where('Participant', 'contact_id', contactId).find((row) => row.event_id === event)?.status_id;

test('a member can register once, and gets a ticket with a picture of its code', async () => {
  const member = connect(demo, 'member');
  const registration = {event_id: eventId('Walk along the river'), contact_id: member.contactId, role_id: ['1']};
  // No ticket exists yet, so the one found further down must come from the post in between.
  expect((await member.get('FernhopMyTicket', registration)).count).toBe(0);
  expect((await member.post('Participant', registration)).is_error).toBe(0);
  expect((await member.post('Participant', registration)).error_code).toBe('contact_already_registered');
  const [ticket] = (await member.get('FernhopMyTicket', registration)).values;
  expect(ticket).toMatchObject({event_name: 'Walk along the river', participant_status_name: 'Registered'});
  const picture = await fetch(ticket.qr_code_link);
  expect(picture.headers.get('content-type')).toBe('image/png');
});

test('a place is reserved while somebody pays at their bank, and confirmed by the payment', async () => {
  const member = connect(demo, 'member');
  const event = eventId('Neighbourhood conference');
  const [ticket, lunch] = (await member.get('FernhopGetPriceSetByEvent', {event_id: event})).values;
  // The ids nest from price set to field to option. The ticket's second option has an empty value
  // and the first lunch option has '2'; the payment page must show £ 38.00 for this choice.
  const price_set = {
    [ticket.price_set_id]: [{[ticket.id]: [{[ticket.items[1].id]: ''}], [lunch.id]: [{[lunch.items[0].id]: '2'}]}],
  };
  const request = {event_id: event, contact_id: member.contactId, price_set, sequential: 1};
  const [{link}] = (await member.post('FernhopParticipantPaymentLink', request, 'get')).values;
  expect(await (await fetch(demo.url + link)).text()).toContain('£ 38.00');

  // The two visits build on each other: the first leaves the participant with status 5, the second
  // turns that into 1.
  await fetch(`${demo.url}${link}&at=bank`);
  expect(statusOf(member.contactId, event)).toBe('5');
  await fetch(`${demo.url}${link}&_qf_ThankYou_display=true`);
  expect(statusOf(member.contactId, event)).toBe('1');
});

test('a visitor registers by name and e-mail address, and opens the ticket by its key', async () => {
  // The fields travel as JSON text inside one form field, beside the entity and the action.
  const ask = async (actionName: string, fields: object) => {
    const address = `${demo.url}/index.php/quillery/?page=Quillery&q=quillery/fernhop/public/api`;
    const entityData = JSON.stringify({sequential: 1, ...fields});
    return (await postForm(address, {entityName: 'FernhopPublicParticipant', actionName, entityData})).values;
  };
  const visitor = {first_name: 'Ada', last_name: 'Visitor', contact_email: 'ada@example.org'};
  const [{participant_public_key}] = await ask('create', {event_id: eventId('Walk along the river'), ...visitor});
  // No contact or event is sent here; the key from the registration is enough to find the ticket.
  const [ticket] = await ask('get_ticket', {public_key: participant_public_key});
  expect(ticket.participant_contact_display_name).toBe('Ada Visitor');
});
