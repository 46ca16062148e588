import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import type {PageId} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {openContact, Selectors as ContactsSelectors} from '#/modules/contacts';
import {TextLink} from '#/ui-kit/buttons/TextLink';
import {Text} from '#/ui-kit/Text';

type AuthorProps = {componentId: PageId; contactId?: Id; name?: string};

/** The author of a note, as a link if the app knows the contact. */
export const Author = ({componentId, contactId = '', name}: AuthorProps) => {
  const contact = useAppSelector(ContactsSelectors.contact(contactId));
  if (!name) return null;
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{t('notes.notesScreen.byText')}</Text>
      {contact ? (
        <TextLink title={name} titleStyle={styles.name} onPress={() => openContact(componentId, contactId, contact)} />
      ) : (
        <Text style={styles.text}>{name}</Text>
      )}
    </View>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  row: {minHeight: 32, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingHorizontal: 16},
  text: {fontSize: fonts.listItemDate, color: colors.listItemDate},
  name: {fontSize: fonts.listItemDate},
});
