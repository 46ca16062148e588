import {call, put, select} from '#/core/store/effects';

import {eachForItself} from '#/core/store/eachForItself';
import {guarded} from '#/core/store/moduleSaga';
import {Selectors as GlobalSelectors} from '#/modules/global/slice';

import {Actions} from '../actions';
import {Selectors} from '../slice';
import type {Site} from './site';

/** What filters and forms choose from, and what lists call the kinds of events. */
export const createChoices = (site: Site) => {
  function* fetchTypes() {
    const reader = yield* site.reader();
    yield* put(Actions.fetchEventTypesSuccess(yield* call(() => reader.getEventTypes())));
  }

  function* fetchRoles() {
    const reader = yield* site.reader();
    yield* put(Actions.fetchParticipantRolesSuccess(yield* call(() => reader.getParticipantRoles())));
  }

  /** A site may keep its participants from visitors altogether. */
  function* fetchStatuses() {
    if ((yield* select(GlobalSelectors.permission)).view_public_participant === 0) return;
    const reader = yield* site.reader();
    yield* put(Actions.fetchParticipantStatusesSuccess(yield* call(() => reader.getParticipantStatuses())));
  }

  return {
    fetchRoles,

    /** An event shows without the name of its type, too: a failure is nobody else's. */
    *fetchMissingTypes() {
      const {eventsById, eventTypes} = yield* select(Selectors.state);
      const isMissing = Object.values(eventsById).some(({event_type_id: type}) => type && !eventTypes[type]);
      if (isMissing) yield* guarded('FETCH EVENT TYPES ERROR', fetchTypes);
    },

    fetchDependencies: () => eachForItself([fetchTypes, fetchRoles, fetchStatuses]),
  };
};

export type Choices = ReturnType<typeof createChoices>;
