import type {ScreensOf, ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {titled} from '#/modules/titled';
import {notBuilt} from '#/modules/unbuiltModule';

import {Actions} from './actions';
import {eventsConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes, requestKeys} from './actions';
export {Selectors} from './slice';

const screens = {
  events: {load: () => import('./screens/Events'), leadsTo: ['events.EventDetails', 'events.Filters']},
  oneKeyEvents: {load: () => import('./screens/OneKeyEvents')},
  eventDetails: {
    load: () => import('./screens/EventDetails'),
    options: titled('events.details.title'),
    leadsTo: ['events.ParticipantList', 'global.DescriptionScreen'],
  },
  checkInList: {
    load: () => import('./screens/CheckInList'),
    options: () => ({...titled('events.checkIn.title')(), bottomTabs: {visible: false}}),
    leadsTo: ['events.QrCodeScanner'],
  },
  registerContact: notBuilt('events.register.title'),
  participantList: {
    load: () => import('./screens/ParticipantList'),
    options: titled('events.details.participants'),
    leadsTo: ['events.CheckInList'],
  },
  participantsFilter: {load: () => import('./screens/ParticipantsFilter'), options: titled('events.filter.title')},
  filters: {load: () => import('./screens/Filters'), options: titled('events.filter.title')},
  rolesSelect: notBuilt('events.register.participantRole'),
  qrCodeScanner: {
    load: () => import('./screens/QrCodeScanner'),
    options: {topBar: {visible: false}, bottomTabs: {visible: false}},
  },

  // Registering oneself, and the ticket
  eventRegistration: notBuilt('events.register.title'),
  webPayments: notBuilt(null),
  participantTicket: notBuilt('events.ticket.yourTicket'),

  // The agenda
  agenda: notBuilt(null),
  sessionDetails: notBuilt(null),
  speakersList: notBuilt('events.screenTitles.speakers'),
  speakerDetails: notBuilt('events.screenTitles.speaker'),
  venuesList: notBuilt('events.screenTitles.venuesList'),
  venueDetails: notBuilt('events.screenTitles.venueDetails'),
  modalGallery: notBuilt(null),
  venuesFiles: notBuilt(null),
} satisfies ScreenTable;

declare module '#/core/navigation/types' {
  interface ScreenPropsById extends ScreensOf<'events', typeof screens> {}
}

const events: FeatureModule = {key: 'events', reducer, Actions, createSaga, config: eventsConfig, screens};

export default events;
