import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {SurveyUtils} from '#/core/utils/SurveyUtils';
import {sameId, type Id} from '#/core/utils/values';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {Selectors as ContactsSelectors} from '#/modules/contacts/slice';
import {SelectItemModal} from '#/ui-kit/inputs/SelectItemModal';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

type InterviewerFieldProps = {
  /** Shown above the name. Not needed below a section header. */
  title?: string;
  /** Contact id; "0" for all interviewers. */
  selectedId: Id;
  /** Offers the interviewers who have respondents, and "all". By default any contact can be searched for. */
  selectOnlyInterviewersWithRespondents?: boolean;
  onEditInterviewer: (id: Id) => void;
};

/** Shows the selected interviewer. Campaign administrators can change it. */
export const InterviewerField = (props: InterviewerFieldProps) => {
  const {title, selectedId, selectOnlyInterviewersWithRespondents, onEditInterviewer} = props;
  const dispatch = useDispatch();
  const isEditable = usePermission(AppConfig.surveys.permissions.ADMIN);
  const interviewers = useAppSelector(({surveys}) => surveys.interviewers);
  const contact = useAppSelector(ContactsSelectors.contact(selectedId));
  const [isChoosing, setIsChoosing] = useState(false);
  const items = Object.values(SurveyUtils.getInterviewerListItems(interviewers));
  const selected = items.find(({value}) => sameId(value, selectedId));

  const find = () =>
    void NavigationService.showModal('search.SearchModal', {
      passProps: {
        onContactChoose: (id: Id) => {
          dispatch(ContactsActions.checkDownloadContacts([id]));
          onEditInterviewer(id);
        },
      },
    });

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {!!title && <Text style={styles.title}>{title}</Text>}
        <Text numberOfLines={1} style={styles.name} testID="InterviewerField.name">
          {contact?.display_name || selected?.label}
        </Text>
      </View>
      {isEditable && (
        <Touchable
          onPress={selectOnlyInterviewersWithRespondents ? () => setIsChoosing(true) : find}
          accessibilityLabel={t('surveys.surveyDetails.changeInterviewerModalTitle')}
          style={styles.change}
          testID="InterviewerField.change"
        >
          <Text style={styles.link}>{t('surveys.interviewer.changeLabel')}</Text>
        </Touchable>
      )}
      <SelectItemModal
        title={t('surveys.surveyDetails.changeInterviewerModalTitle')}
        items={items}
        selectedValue={selected?.value}
        applyButtonTitle={t('surveys.interviewer.changeLabel')}
        isVisible={isChoosing}
        onApplyPress={onEditInterviewer}
        onClose={() => setIsChoosing(false)}
        testID="InterviewerModal"
      />
    </View>
  );
};

const {colors} = AppConfig;
const styles = StyleSheet.create({
  row: {minHeight: 56, flexDirection: 'row', alignItems: 'center', paddingLeft: 16},
  texts: {flex: 1, gap: 4, paddingVertical: 12},
  title: {fontSize: 14, color: colors.textFieldLabel},
  name: {fontSize: 15, color: colors.primaryText},
  change: {minWidth: 44, minHeight: 48, paddingHorizontal: 16, alignItems: 'center', justifyContent: 'center'},
  link: {fontSize: 15, color: colors.link},
});
