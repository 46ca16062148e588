import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {t} from '#/core/i18n/t';
import {useTopBar, useTopBarPress} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useUnsavedInput} from '#/core/navigation/unsavedInput';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {keyboard} from '#/platform/keyboard';
import {FormPage} from '#/ui-kit/form/FormPage';
import {useFormScroll} from '#/ui-kit/form/useFormScroll';
import {canBeAnswered} from '#/ui-kit/poll/answers';
import {QuestionField} from '#/ui-kit/poll/QuestionField';
import type {PollAnswers, PollQuestion} from '#/ui-kit/poll/types';
import {findProblems} from '#/ui-kit/poll/validateQuestionInput';
import {textButton} from '#/ui-kit/topBar/textButton';

type EditRespondentDataProps = ScreenProps & {
  /** The survey's questions about the respondent. */
  fields: PollQuestion[];
  /** The known answers, by field id. */
  filledData: PollAnswers;
  /** Called with the changed answers. */
  onSave: (changes: PollAnswers) => void;
};

/** A form to correct a respondent's data before the interview. The changes are sent together with the interview. */
export default function EditRespondentData({componentId, fields, filledData, onSave}: EditRespondentDataProps) {
  const [changes, setChanges] = useState<PollAnswers>({});
  const [problems, setProblems] = useState<Record<string, string[]>>({});
  const {scrollProps, placeRow, scrollToRow} = useFormScroll();
  const answers = {...filledData, ...changes};
  useUnsavedInput(Object.keys(changes).length > 0);

  useTopBar(componentId, {
    leftButtons: [textButton('cancel', t('common.cancel'), 'EditRespondentData.cancel')],
    rightButtons: [
      textButton('save', t(DeviceMetrics.isIOS ? 'common.done' : 'common.applyFilter'), 'EditRespondentData.save'),
    ],
  });
  useTopBarPress(componentId, (buttonId) => {
    keyboard.dismiss();
    if (buttonId === 'save') {
      const found = findProblems(fields, answers);
      setProblems(found);
      const invalid = fields.find(({field_id}) => found[field_id]);
      if (invalid) return scrollToRow(invalid.field_id);
      onSave(changes);
    }
    void NavigationService.dismissModal(componentId);
  });

  return (
    <FormPage scrollProps={scrollProps} isBusy={false} style={styles.form}>
      {fields.filter(canBeAnswered).map((question) => {
        const {field_id} = question;
        return (
          <QuestionField
            key={field_id}
            // Personal data has no dates in the future.
            question={{...question, date_format: 'L', start_date_years: undefined, end_date_years: 0}}
            answer={answers[field_id]}
            onChange={(answer) => {
              setChanges((before) => ({...before, [field_id]: answer}));
              setProblems((before) => ({...before, [field_id]: []}));
            }}
            messages={problems[field_id]}
            onLayout={placeRow(field_id)}
          />
        );
      })}
    </FormPage>
  );
}

const styles = StyleSheet.create({form: {paddingVertical: 16}});
