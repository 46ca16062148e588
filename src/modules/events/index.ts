import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {anyOf} from '#/core/store/permissions';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {eventsConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

/** The visitors' tab, registered by the `publicEvents` module. */
export const loadPublicEvents = () => import('./screens/PublicEvents');

const AGENDA_VERSION = '5.2';

/** Takes the title from the screen's props. */
const named = ({title}: {title: string}) => ({topBar: {title: {text: title}}});

const screens = {
  events: {
    load: () => import('./screens/Events'),
    // Each tab checks the permission for its own list. With neither, events opened from here are blocked, too.
    extensionPermission: anyOf('event.view.all', 'event.view.my'),
    leadsTo: ['events.EventDetails', 'events.Filters'],
  },
  oneKeyEvents: {load: () => import('./screens/OneKeyEvents')},
  eventDetails: {
    load: () => import('./screens/EventDetails'),
    options: titled('events.details.title'),
    // The ticket and the agenda are needed where there may be no connection, so their code is preloaded.
    leadsTo: [
      'events.ParticipantTicket',
      'events.EventRegistration',
      'events.Agenda',
      'events.SpeakersList',
      'events.VenuesList',
      'events.ParticipantList',
      'global.DescriptionScreen',
    ],
  },
  checkInList: {
    load: () => import('./screens/CheckInList'),
    options: () => ({...titled('events.checkIn.title')(), bottomTabs: {visible: false}}),
    leadsTo: ['events.QrCodeScanner'],
  },
  registerContact: {
    load: () => import('./screens/RegisterContact'),
    options: titled('events.register.title'),
    extensionVersion: '4.0',
    leadsTo: ['search.SearchModal', 'events.RolesSelect'],
  },
  participantList: {
    load: () => import('./screens/ParticipantList'),
    options: titled('events.details.participants'),
    leadsTo: ['events.CheckInList'],
  },
  participantsFilter: {load: () => import('./screens/ParticipantsFilter'), options: titled('events.filter.title')},
  filters: {load: () => import('./screens/Filters'), options: titled('events.filter.title')},
  rolesSelect: {load: () => import('./screens/RolesSelect'), options: titled('events.register.participantRole')},
  qrCodeScanner: {
    load: () => import('./screens/QrCodeScanner'),
    options: {topBar: {visible: false}, bottomTabs: {visible: false}},
  },

  // Own registration and ticket
  eventRegistration: {
    load: () => import('./screens/EventRegistration'),
    options: titled('events.register.title'),
    extensionVersion: '4.0',
    leadsTo: ['events.WebPayments'],
  },
  webPayments: {
    load: () => import('./screens/WebPayments'),
    options: ({title}) => ({...named({title}), bottomTabs: {visible: false}}),
  },
  participantTicket: {load: () => import('./screens/ParticipantTicket'), options: titled('events.ticket.yourTicket')},

  // The agenda
  agenda: {
    load: () => import('./screens/Agenda'),
    options: named,
    extensionVersion: AGENDA_VERSION,
    leadsTo: ['events.SessionDetails'],
  },
  sessionDetails: {load: () => import('./screens/SessionDetails'), options: named},
  speakersList: {
    load: () => import('./screens/SpeakersList'),
    options: titled('events.screenTitles.speakers'),
    extensionVersion: AGENDA_VERSION,
    leadsTo: ['events.SpeakerDetails'],
  },
  speakerDetails: {load: () => import('./screens/SpeakerDetails'), options: named},
  venuesList: {
    load: () => import('./screens/VenuesList'),
    options: titled('events.screenTitles.venuesList'),
    extensionVersion: AGENDA_VERSION,
    leadsTo: ['events.VenueDetails'],
  },
  venueDetails: {load: () => import('./screens/VenueDetails'), options: titled('events.screenTitles.venueDetails')},
  modalGallery: {load: () => import('./screens/ModalGallery'), options: titled('events.venueScreen.showSchema')},
  venuesFiles: {load: () => import('./screens/VenuesFiles'), options: titled('events.screenTitles.venuesFiles')},
} satisfies ScreenTable;

const events = {key: 'events', reducer, Actions, createSaga, config: eventsConfig, screens} satisfies FeatureModule;

export default events;
