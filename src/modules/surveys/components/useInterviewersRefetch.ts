import {useStore} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {useScreenAppear} from '#/core/navigation/hooks';
import type {PageId} from '#/core/navigation/types';
import {usePermission} from '#/core/store/permissions';
import type {RootState} from '#/core/store/RootState';
import {sameId, type Id} from '#/core/utils/values';
import {countCriteria} from '#/ui-kit/filter/countCriteria';

import {Actions} from '../actions';
import {respondentsList} from '../slice';

/**
 * Fetches the interviewers again when the page of respondents is left or covered, as reservations and releases there
 * may add or remove some. If the selected one has no respondents left, the user's own are shown instead.
 */
export const useInterviewersRefetch = (componentId: PageId, surveyId: Id) => {
  const isAdmin = usePermission(AppConfig.surveys.permissions.ADMIN);
  const {dispatch, getState} = useStore<RootState>();
  useScreenAppear(componentId, () => () => {
    if (!isAdmin) return;
    const {auth, surveys} = getState();
    const {ids, isFetching, hasFailed} = respondentsList.shown()(getState());
    const hasNobody = !ids.length && !isFetching && !hasFailed && !countCriteria(surveys.filter);
    if (hasNobody && !sameId(surveys.interviewerId, auth.userId)) {
      dispatch(Actions.setInterviewer(auth.userId, surveyId));
    }
    dispatch(Actions.fetchSurveyInterviewers(surveyId));
  });
};
