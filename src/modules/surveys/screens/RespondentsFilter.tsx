import {useDispatch} from 'react-redux';

import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';

import {Actions} from '../actions';
import {RespondentsFilterForm} from '../components/RespondentsFilterForm';

/** Filters an interviewer's respondents. A change of interviewer takes effect at once, without applying the filter. */
export default function RespondentsFilter({componentId, surveyId}: ScreenProps & {surveyId: Id}) {
  const dispatch = useDispatch();
  const {filter, interviewerId} = useAppSelector(({surveys}) => surveys);
  const read = () => dispatch(Actions.fetchSurveyRespondents(surveyId));
  return (
    <RespondentsFilterForm
      componentId={componentId}
      filter={filter}
      applyFilter={(wanted) => {
        dispatch(Actions.applyFilter(wanted));
        read();
      }}
      clearFilter={() => {
        dispatch(Actions.clearFilter());
        read();
      }}
      interviewerId={interviewerId}
      setInterviewer={(id) => dispatch(Actions.setInterviewer(id, surveyId))}
      selectOnlyInterviewersWithRespondents
      testID="surveys.RespondentsFilter"
    />
  );
}
