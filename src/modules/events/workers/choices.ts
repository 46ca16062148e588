import {call, put, select} from '#/core/store/effects';
import {guarded} from '#/core/store/moduleSaga';
import {settleAll} from '#/core/store/settleAll';
import {sameId} from '#/core/utils/values';
import {Selectors as GlobalSelectors} from '#/modules/global/slice';

import {Actions} from '../actions';
import {Selectors} from '../slice';
import type {Site} from './site';

/** Options for filters and forms, and the names of event types for lists. */
export const createChoices = (site: Site) => {
  function* fetchTypes() {
    const reader = yield* site.reader();
    yield* put(Actions.fetchEventTypesSuccess(yield* call(() => reader.getEventTypes())));
  }

  function* fetchRoles() {
    const reader = yield* site.reader();
    yield* put(Actions.fetchParticipantRolesSuccess(yield* call(() => reader.getParticipantRoles())));
  }

  /** Skipped if the site hides participants from visitors. */
  function* fetchStatuses() {
    if (sameId((yield* select(GlobalSelectors.permission)).view_public_participant, 0)) return;
    const reader = yield* site.reader();
    yield* put(Actions.fetchParticipantStatusesSuccess(yield* call(() => reader.getParticipantStatuses())));
  }

  return {
    fetchRoles,

    /** A failure is only logged, since events can be shown without the name of their type. */
    *fetchMissingTypes() {
      const {eventsById, eventTypes} = yield* select(Selectors.state);
      const isMissing = Object.values(eventsById).some(({event_type_id: type}) => type && !eventTypes[type]);
      if (isMissing) yield* guarded('FETCH EVENT TYPES ERROR', fetchTypes);
    },

    fetchDependencies: () => settleAll([fetchTypes, fetchRoles, fetchStatuses]),
  };
};

export type Choices = ReturnType<typeof createChoices>;
