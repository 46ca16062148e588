import {StyleSheet, View, type ViewProps} from 'react-native';

import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {FieldTitle} from '#/ui-kit/form/FieldTitle';

import {questionText} from './answerText';
import {QuestionControl, type QuestionControlProps} from './QuestionControl';
import {QuestionMessages} from './QuestionMessages';
import {isDateKind, isTextKind} from './questions';

type QuestionFieldProps = Omit<QuestionControlProps, 'label' | 'hasError'> &
  Pick<ViewProps, 'onLayout'> & {messages?: string[]};

/** A question among others on a form, with its title and errors. */
export const QuestionField = ({question, messages = [], onLayout, ...control}: QuestionFieldProps) => {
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
      <QuestionControl {...control} question={question} label={title} hasError={messages.length > 0} />
      <QuestionMessages field={title} messages={messages} />
    </View>
  );
};

const styles = StyleSheet.create({title: {paddingHorizontal: 16}});
