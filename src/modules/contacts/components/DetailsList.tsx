import type {ReactNode} from 'react';
import {ScrollView} from 'react-native';

import {t, type MessageKey} from '#/core/i18n/t';
import {useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useOwnRequest} from '#/core/store/useOwnRequest';
import {useStateChange} from '#/core/utils/useStateChange';
import type {Id} from '#/core/utils/values';
import {Container} from '#/ui-kit/Container';
import {FetchStatus} from '#/ui-kit/status/FetchStatus';
import {SubmitOverlay} from '#/ui-kit/status/SubmitOverlay';
import {useFetchState} from '#/ui-kit/status/useFetchState';
import {iconButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {profileRequest} from '../openContact';
import {Selectors} from '../slice';
import type {Contact, ContactEntity} from '../types';

export type DetailsScreenProps = {
  componentId: PageId;
  /** By default, the user's own contact. */
  contactId?: Id;
};

/** Callbacks with which a row changes its entry. */
type EntryLinks = {edit: (entry: Record<string, unknown>) => void; makePrimary: (id: Id) => void};

type DetailsListProps<Entry> = DetailsScreenProps & {
  entity: ContactEntity;
  entriesOf: (contact?: Contact) => Entry[] | undefined;
  renderEntry: (entry: Entry, links: EntryLinks, index: number) => ReactNode;
  /** The form that adds an entry or, opened with one, changes it. */
  editor: string;
  add: {testID: string; label: MessageKey};
  testID?: string;
};

/** Lists all of a contact's phones, or e-mails etc., to change them one by one. */
export const DetailsList = <Entry,>(props: DetailsListProps<Entry>) => {
  const {componentId, entity, entriesOf, renderEntry, editor, add, testID} = props;
  const userId = useAppSelector(({auth}) => auth.userId);
  const contactId = props.contactId ?? userId;
  const contact = useAppSelector(Selectors.contact(contactId));
  const {isRunning, run} = useOwnRequest();
  const request = useFetchState(profileRequest(contactId, contact));

  const openEditor = (entry: Record<string, unknown> = {}) =>
    void NavigationService.showModal(editor, {passProps: {...entry, contactId}});

  useTopBar(componentId, {
    rightButtons: [
      iconButton('AddItemNavBarButton', add.testID, () => openEditor(), {accessibilityLabel: t(add.label)}),
    ],
  });

  // Closes the page when its last entry has been deleted.
  useStateChange(Selectors.contact(contactId), (changed) => {
    if (!entriesOf(changed)?.length) void NavigationService.popScreen(componentId);
  });

  const links: EntryLinks = {
    edit: openEditor,
    makePrimary: (id) => run(Actions.requestMakePrimary({contactId, entity, id})),
  };
  return (
    <Container safeArea testID={testID}>
      <FetchStatus requests={[request]}>
        <ScrollView>{entriesOf(contact)?.map((entry, index) => renderEntry(entry, links, index))}</ScrollView>
      </FetchStatus>
      <SubmitOverlay active={isRunning} />
    </Container>
  );
};
