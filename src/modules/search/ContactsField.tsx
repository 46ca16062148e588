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
import {ImageButton} from '#/ui-kit/buttons/ImageButton';
import {ContactItem} from '#/ui-kit/contact/ContactItem';
import {FieldTitle} from '#/ui-kit/form/FieldTitle';

type ContactsFieldProps = {
  /** The contacts' role in the record. */
  title: string;
  ids: Id[];
  onChange: (ids: Id[]) => void;
  /** Allows one contact, which has to be removed before another one is added. */
  isSingle?: boolean;
  /** The maximum number of contacts, if there is one. */
  most?: number;
  /** Only offers contacts of this type, such as `Individual`, and none that is already chosen. */
  contactType?: string;
  /** Called before the search opens. Can refuse, and say what has to be chosen first. */
  mayFind?: () => boolean;
  /** The contact for whom the record is created, who can't be removed. */
  fixedId?: Id;
  /** The button that opens the search is `<testID>.addButton`. */
  testID: string;
};

/**
 * A form's field for the contacts of a record, with a button to add others. Other modules import this file directly,
 * since the module's index is loaded at the start.
 */
export const ContactsField = (props: ContactsFieldProps) => {
  const {title, ids, isSingle, most = isSingle ? 1 : Infinity, contactType, mayFind, fixedId, testID} = props;
  const dispatch = useDispatch();
  // The record may be re-fetched while the search or a question is open.
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });
  /** Adds a contact at the end, or removes it. */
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

/** Also shown for contacts that the site no longer has, as they couldn't be removed otherwise. */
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
