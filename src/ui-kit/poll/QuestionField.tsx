import {StyleSheet, View} from 'react-native';

import {FieldTitle} from '#/ui-kit/form/FieldTitle';

import {isTextKind} from './answers';
import {QuestionControl, type QuestionControlProps} from './QuestionControl';
import {QuestionMessages} from './QuestionMessages';

type QuestionFieldProps = Omit<QuestionControlProps, 'label' | 'isFaulty'> & {messages?: string[]};

/** One of the personal data on a form. Its dates lie in the past. */
export const QuestionField = ({question, messages = [], ...control}: QuestionFieldProps) => {
  const {html_type = '', title = ''} = question;
  const namesItself = isTextKind(html_type) || ['Select', 'Autocomplete-Select', 'Select Date'].includes(html_type);
  return (
    <View>
      {!namesItself && (
        <View style={styles.title}>
          <FieldTitle>{title}</FieldTitle>
        </View>
      )}
      <QuestionControl
        {...control}
        question={{...question, date_format: 'L', start_date_years: undefined, end_date_years: 0}}
        label={title}
        isFaulty={messages.length > 0}
      />
      <QuestionMessages messages={messages} />
    </View>
  );
};

const styles = StyleSheet.create({title: {paddingHorizontal: 16}});
