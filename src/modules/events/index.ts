import {createUnbuiltModule} from '#/modules/unbuiltModule';

export default createUnbuiltModule({
  key: 'events',
  storageKey: 'events-data',
  screens: {
    events: 'events.eventsScreen.screenTitle',
    oneKeyEvents: null,
    eventDetails: 'events.details.title',
    eventRegistration: 'events.register.title',
    checkInList: null,
    registerContact: null,
    participantList: null,
    participantsFilter: 'events.filter.title',
    participantTicket: null,
    filters: 'events.filter.title',
    rolesSelect: null,
    qrCodeScanner: null,
    webPayments: null,
    agenda: null,
    sessionDetails: null,
    speakersList: 'events.screenTitles.speakers',
    speakerDetails: 'events.screenTitles.speaker',
    venuesList: 'events.screenTitles.venuesList',
    venueDetails: 'events.screenTitles.venueDetails',
    modalGallery: null,
    venuesFiles: null,
  },
});
