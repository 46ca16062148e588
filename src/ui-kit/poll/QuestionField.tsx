import {StyleSheet, View, type ViewProps} from 'react-native';

import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {FieldTitle} from '#/ui-kit/form/FieldTitle';

import {canBeAnswered, isDateKind, isTextKind} from './answers';
import {questionText} from './answerText';
import {QuestionControl, type QuestionControlProps} from './QuestionControl';
import {QuestionMessages} from './QuestionMessages';

type QuestionFieldProps = Omit<QuestionControlProps, 'label' | 'hasError'> &
  Pick<ViewProps, 'onLayout'> & {messages?: string[]};

/** A field for personal data on a form, if the app has a control for it. Its dates can't be in the future. */
export const QuestionField = ({question, messages = [], onLayout, ...control}: QuestionFieldProps) => {
  if (!canBeAnswered(question)) return null;
  const {html_type = ''} = question;
  const title = questionText(question);
  // Android's picker has no visible label.
  const isLabelled = DeviceMetrics.isIOS && ['Select', 'Autocomplete-Select'].includes(html_type);
  const namesItself = isTextKind(html_type) || isDateKind(html_type) || isLabelled;
  return (
    <View onLayout={onLayout}>
      {!namesItself && (
        <View style={styles.title}>
          <FieldTitle>{title}</FieldTitle>
        </View>
      )}
      <QuestionControl
        {...control}
        question={{...question, date_format: 'L', start_date_years: undefined, end_date_years: 0}}
        label={title}
        hasError={messages.length > 0}
      />
      <QuestionMessages field={title} messages={messages} />
    </View>
  );
};

const styles = StyleSheet.create({title: {paddingHorizontal: 16}});
