import {useState} from 'react';

import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {isSet, type Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {RespondentsFilterForm} from '../components/RespondentsFilterForm';
import {initialRespondentsFilter} from '../slice';

type AddRespondentProps = ScreenProps & {
  surveyId: Id;
  /** The interviewer whose respondents are shown. If that is "0" for all, the user is preselected. */
  interviewerId: Id;
};

/** The criteria for contacts to reserve, and the interviewer to reserve them for. */
export default function AddRespondent({componentId, surveyId, ...props}: AddRespondentProps) {
  const userId = useAppSelector(AuthSelectors.userId);
  const [interviewerId, setInterviewerId] = useState(isSet(props.interviewerId) ? props.interviewerId : userId);
  return (
    <RespondentsFilterForm
      componentId={componentId}
      filter={initialRespondentsFilter}
      applyFilter={(criteria) =>
        void NavigationService.pushScreen(componentId, 'surveys.Reserving', {
          passProps: {surveyId, interviewerId, criteria},
        })
      }
      leadsOn
      clearFilter={() => {}}
      interviewerId={interviewerId}
      setInterviewer={setInterviewerId}
      testID="surveys.AddRespondent"
    />
  );
}
