import {useLayoutEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {Selectors as ContactsSelectors} from '#/modules/contacts/slice';
import {dialogs} from '#/platform/dialogs';
import {ContactItem} from '#/ui-kit/ContactItem';
import {FieldTitle} from '#/ui-kit/form/FieldTitle';
import {ImageButton} from '#/ui-kit/ImageButton';

type ContactsFieldProps = {
  /** What they are in the record. */
  title: string;
  ids: Id[];
  onChange: (ids: Id[]) => void;
  /** There is room for one: another is found once that one has been taken away. */
  isSingle?: boolean;
  /** How many there is room for, where that is known. */
  most?: number;
  /** Offers contacts of this type alone, such as `Individual`, and none twice. */
  contactType?: string;
  /** Asked before somebody is looked for. It may say what has to be chosen first. */
  mayFind?: () => boolean;
  /** Whom the record is made for: stays. */
  fixedId?: Id;
  /** The button that finds somebody is `<testID>.addButton`. */
  testID: string;
};

/**
 * Contacts of a record in a form: each can be taken away, and a button finds others. Forms of other modules import this
 * file itself, since the module's index is read at the start.
 */
export const ContactsField = (props: ContactsFieldProps) => {
  const {title, ids, isSingle, most = isSingle ? 1 : Infinity, contactType, mayFind, fixedId, testID} = props;
  const dispatch = useDispatch();
  // While somebody is looked for or a question stands, the record may be read anew.
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });
  /** Everybody but this one, with them at the end or not. */
  const change = (id: Id, isChosen: boolean) => {
    const others = latest.current.ids.filter((other) => !sameId(other, id));
    latest.current.onChange(isChosen ? [...others, id] : others);
  };
  const find = () => {
    if (mayFind && !mayFind()) return;
    void NavigationService.showModal('search.SearchModal', {
      passProps: {
        onContactChoose: (id: Id) => {
          dispatch(ContactsActions.checkDownloadContacts([id]));
          change(id, true);
        },
        filter: contactType ? {contact_type: contactType, ...(ids.length && {contact_id: {'NOT IN': ids}})} : undefined,
      },
    });
  };
  const askToRemove = (id: Id) =>
    dialogs.alert(t(isSingle ? 'cases.newCase.alert.title' : 'activities.creation.alert.title'), undefined, [
      {text: t('common.cancel'), style: 'cancel'},
      {text: t('common.ok'), style: 'destructive', onPress: () => change(id, false)},
    ]);

  return (
    <>
      <FieldTitle>{title}</FieldTitle>
      <View style={styles.chips}>
        {ids.map((id) => (
          <Chosen key={id} id={id} onPress={sameId(id, fixedId) ? undefined : askToRemove} />
        ))}
        {ids.length < most && (
          <ImageButton
            source={Icons.SelectContact}
            onPress={find}
            accessibilityLabel={`${t('common.search')}: ${title}`}
            testID={`${testID}.addButton`}
            style={styles.add}
          />
        )}
      </View>
    </>
  );
};

/** Also somebody whom the site doesn't tell, as after a deletion: they couldn't be replaced otherwise. */
const Chosen = ({id, onPress}: {id: Id; onPress?: (id: Id) => void}) => {
  const contact = useAppSelector(ContactsSelectors.contact(id));
  return (
    <ContactItem
      id={id}
      title={contact?.display_name || '…'}
      contactType={contact ?? 'individual'}
      avatarUrl={contact?.image_URL}
      selected
      onPress={onPress}
    />
  );
};

const styles = StyleSheet.create({
  chips: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginHorizontal: -4},
  add: {width: 32, height: 32, margin: 4, borderRadius: 16},
});
