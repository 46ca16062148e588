import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Keyboard} from 'react-native';
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useScreenVisible, useTopBar, useTopBarPress} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useList} from '#/core/store/listIn';
import {useAppSelector} from '#/core/store/useAppSelector';
import {openContact} from '#/modules/contacts';
import {Selectors as ContactsSelectors} from '#/modules/contacts/slice';
import type {Contact} from '#/modules/contacts/types';
import {ContactRow} from '#/ui-kit/contact/ContactRow';
import {Container} from '#/ui-kit/Container';
import {KeyboardAvoidingView} from '#/ui-kit/KeyboardAvoidingView';
import {LongList} from '#/ui-kit/lists/LongList';
import {useNextPage} from '#/ui-kit/lists/useNextPage';
import {RetryRow} from '#/ui-kit/rows/RetryRow';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';
import {textButton} from '#/ui-kit/topBar/textButton';

import {Actions} from '../actions';
import {RecentContacts} from '../components/RecentContacts';
import {searchTitle} from '../searchTitle';
import {foundContacts, listOf} from '../slice';
import type {SearchModalProps} from '../types';

/** Finds all contacts. With an empty text, the site wouldn't search. */
const ANYBODY = ' ';

/** Finds contacts by name while the user types, to open them or to pick one for another screen. */
export default function SearchModal({componentId, onContactChoose, filter}: ScreenProps & SearchModalProps) {
  const dispatch = useDispatch();
  const isVisible = useScreenVisible(componentId);
  const [term, setTerm] = useState(ANYBODY);
  const wanted = useList(foundContacts, listOf(componentId, term));
  const {isFetching, isLastPage, hasFailed} = wanted;
  // The previous results stay visible until there are new ones.
  const [foundTerm, setFoundTerm] = useState(term);
  if (foundTerm !== term && (wanted.ids.length > 0 || isLastPage)) setFoundTerm(term);
  const {ids} = useList(foundContacts, listOf(componentId, foundTerm));
  const isPicked = useRef(false);

  const find = (text: string, reset = true) => dispatch(Actions.fetchRequest(componentId, text, reset, filter));
  const begin = useEffectEvent(() => find(term));
  const onType = useEffectEvent((text: string) => {
    const next = text.trim() || ANYBODY;
    if (next === term) return;
    setTerm(next);
    find(next);
  });
  useEffect(() => {
    NavigationService.mergeComponentOptions(componentId, {
      topBar: {title: searchTitle({onChangeText: (text: string) => onType(text)})},
    });
    begin();
    return () => void dispatch(Actions.clearTemporaryData(componentId));
  }, [componentId, dispatch]);

  // No further pages of previous results.
  const isCurrent = term === foundTerm;
  const onEndReached = useNextPage({
    rowCount: ids.length,
    isDue: isVisible && isCurrent && !hasFailed && !isLastPage && !isFetching,
    hasFailed: isCurrent && hasFailed,
    fetchNext: () => find(term, false),
  });

  const close = () => {
    Keyboard.dismiss();
    void NavigationService.dismissModal(componentId);
  };
  useTopBar(componentId, {
    leftButtons: [],
    rightButtons: [textButton('cancel', t('common.cancel'), 'SearchModal.cancelButton')],
  });
  useTopBarPress(componentId, close);

  const onRowPress = (id: string, contact?: Contact) => {
    if (!onContactChoose) {
      openContact(componentId, id, contact);
      dispatch(Actions.saveLastSearchedContacts(id));
    } else if (!isPicked.current) {
      isPicked.current = true;
      onContactChoose(id);
      close();
    }
  };
  const renderRow = (id: string) => <FoundContact id={id} onPress={onRowPress} />;

  const withoutResults = () => {
    if (hasFailed) return <EmptyScreenState svg="error" />;
    if (isLastPage) {
      return (
        <EmptyScreenState
          svg="searchEmpty"
          title={t('search.nothingFound')}
          subtitle={t('search.nothingFoundSubtitle')}
        />
      );
    }
    const invitation = <EmptyScreenState svg="searchEmpty" title={t('search.enterText')} />;
    return <RecentContacts filter={filter} renderRow={renderRow} fallback={invitation} />;
  };

  return (
    <Container safeArea testID="SearchModal">
      <KeyboardAvoidingView>
        <NetworkActivityBar
          active={isFetching}
          absolutePosition="progress"
          onConnectionAvailable={() => {
            if (hasFailed) find(term);
          }}
        />
        {ids.length > 0 ? (
          <>
            <LongList
              // Starts at the top for another text.
              key={foundTerm}
              ids={ids}
              renderRow={renderRow}
              keyboardDismissMode="on-drag"
              onEndReached={onEndReached}
            />
            {/* The results are those of the previous text. */}
            {hasFailed && <RetryRow onPress={() => find(term)} testID="SearchModal.retryButton" />}
          </>
        ) : (
          withoutResults()
        )}
      </KeyboardAvoidingView>
    </Container>
  );
}

type FoundContactProps = {id: string; onPress: (id: string, contact?: Contact) => void};

const FoundContact = ({id, onPress}: FoundContactProps) => {
  const contact = useAppSelector(ContactsSelectors.contact(id));
  return (
    <ContactRow
      id={id}
      name={contact?.display_name}
      avatarUrl={contact?.image_URL}
      contactType={contact}
      separator={false}
      verticalTextAligment="center"
      onPress={() => onPress(id, contact)}
      testID={`ContactRow.${id}`}
    />
  );
};
