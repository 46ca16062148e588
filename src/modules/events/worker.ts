import {put, select} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {createModuleSaga, on, onWrite} from '#/core/store/moduleSaga';
import {onReturn} from '#/core/store/onReturn';

import {Actions, checkInKey} from './actions';
import {Selectors} from './slice';
import {OWN_LISTS} from './types';
import {createAgenda} from './workers/agenda';
import {createChoices} from './workers/choices';
import {createEvent} from './workers/event';
import {createLists} from './workers/lists';
import {createOwnRegistrations} from './workers/ownRegistrations';
import {createParticipants} from './workers/participants';
import {createRegistration} from './workers/registration';
import {createSite} from './workers/site';

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const site = createSite(dependencies.restApi);
  const choices = createChoices(site);
  const ownRegistrations = createOwnRegistrations(site, dependencies);
  const lists = createLists(site, choices, ownRegistrations);
  const participants = createParticipants(site);
  const event = createEvent(site, ownRegistrations);
  const registration = createRegistration(site, ownRegistrations);
  const agenda = createAgenda(site);

  return createModuleSaga({
    storageKey: 'events-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(Actions.fetchEventsPageRequest, lists.fetchPage, ({keys}) => `page ${keys}`),
      on(Actions.fetchEventsSnapshotRequest, lists.refetch, ({keys}) => `refetch ${keys}`),
      on(Actions.fetchEventsDependencies, choices.fetchDependencies),
      on(Actions.fetchParticipantRoles, choices.fetchRoles),

      on(Actions.fetchOneRequest, event.fetchOne),
      on(Actions.fetchPriceSetsByEventId, event.fetchPriceSet),

      on(Actions.fetchParticipantsByEvent, participants.fetchParticipants),
      onWrite(Actions.updateParticipantStatus, participants.updateStatus, ({participantId}) =>
        checkInKey(participantId),
      ),
      onWrite(Actions.updateCheckInParticipantStatus, participants.checkIn),
      onWrite(Actions.registerQrCode, participants.registerQrCode),
      onWrite(Actions.cancelQrRegistration, participants.cancelQrRegistration),

      // With `on`, a second form would cancel the first: a visitor's ticket would be lost, or some people left out.
      onWrite(Actions.registrationRequest, registration.register),
      onWrite(Actions.contactsRegistrationRequest, registration.registerContacts),
      onWrite(Actions.paidRegistrationRequest, registration.fetchPaymentLink),
      onWrite(
        Actions.savePublicSuccessRegistration,
        registration.keepPaidRegistration,
        ({eventId}) => `keep ${eventId}`,
      ),

      on(Actions.fetchAllSessions, agenda.fetchSessions),
      on(Actions.fetchSpeakers, agenda.fetchSpeakers),
      on(Actions.fetchParticipantsList, agenda.fetchParticipants),
      on(Actions.fetchAgendaConfig, agenda.fetchConfig),
      on(Actions.fetchEventsVenues, agenda.fetchVenues),
      onWrite(Actions.updateSessionRequest, agenda.updateFavourite, ({id}) => `favourite ${id}`),

      onReturn(function* () {
        yield* put(Actions.fetchEventsSnapshotRequest(['all']));
        yield* put(Actions.fetchEventsSnapshotRequest(OWN_LISTS));
        const {currentEventId} = yield* select(Selectors.state);
        if (!currentEventId) return;
        yield* put(Actions.fetchOneRequest(currentEventId));
        yield* put(Actions.fetchPriceSetsByEventId(currentEventId));
      }),
    ],
  })(dependencies);
};
