import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import {Keyboard} from 'react-native';
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useScreenAppear, useScreenVisible, useTopBarPress} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useList} from '#/core/store/listIn';
import {useAppSelector} from '#/core/store/useAppSelector';
import {openContact} from '#/modules/contacts';
import {Selectors as ContactsSelectors} from '#/modules/contacts/slice';
import type {Contact} from '#/modules/contacts/types';
import {ContactRow} from '#/ui-kit/ContactRow';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {KeyboardAvoidingView} from '#/ui-kit/KeyboardAvoidingView';
import {LongList} from '#/ui-kit/LongList';
import {NetworkActivityBar} from '#/ui-kit/NetworkActivityBar';
import {RetryRow} from '#/ui-kit/RetryRow';
import {useNextPage} from '#/ui-kit/useNextPage';

import {Actions} from '../actions';
import {RecentContacts} from '../components/RecentContacts';
import {searchTitle} from '../searchTitle';
import {foundContacts} from '../slice';
import type {SearchModalProps} from '../types';

/** Finds everybody: the site takes an empty text for no search at all. */
const ANYBODY = ' ';

/** Finds contacts by name while the user types, to open them or to pick one for another screen. */
export default function SearchModal({componentId, onContactChoose, filter}: ScreenProps & SearchModalProps) {
  const dispatch = useDispatch();
  const isVisible = useScreenVisible(componentId);
  const {ids, isFetching, isLastPage} = useList(foundContacts);
  const error = useAppSelector(({search}) => search.error);
  const [term, setTerm] = useState(ANYBODY);
  const isPicked = useRef(false);

  const find = useEffectEvent((text: string) => {
    setTerm(text || ANYBODY);
    dispatch(Actions.fetchRequest(text || ANYBODY, true, filter));
  });
  // Before the first frame, so that none shows what was found the last time.
  useLayoutEffect(() => {
    dispatch(Actions.clearTemporaryData());
    dispatch(Actions.fetchRequest(ANYBODY, true, filter));
    NavigationService.mergeComponentOptions(componentId, {
      topBar: {title: searchTitle({onChangeText: (text: string) => find(text)})},
    });
    // Once for each opening.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const onEndReached = useNextPage({
    rowCount: ids.length,
    isDue: isVisible && !error && !isLastPage && !isFetching,
    hasFailed: Boolean(error),
    fetchNext: () => dispatch(Actions.fetchRequest(term, false, filter)),
  });

  const findAgain = () => dispatch(Actions.fetchRequest(term, true, filter));

  // A search on a page above, to pick somebody for a form, leaves its own results behind.
  const seenIds = useRef<string[]>(undefined);
  useScreenAppear(componentId, () => {
    if (!seenIds.current || ids === seenIds.current) return;
    dispatch(Actions.clearTemporaryData());
    findAgain();
  });
  useEffect(() => {
    if (isVisible) seenIds.current = ids;
  }, [isVisible, ids]);

  const close = () => {
    Keyboard.dismiss();
    void NavigationService.dismissModal(componentId);
  };
  useTopBarPress(componentId, (buttonId) => {
    if (buttonId === 'cancel') close();
  });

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
    if (error) return <EmptyScreenState svg="error" />;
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
            if (error) findAgain();
          }}
        />
        {ids.length > 0 ? (
          <>
            {/* What was found for the text before still stands. */}
            {error && <RetryRow onPress={findAgain} testID="SearchModal.retryButton" />}
            <LongList
              ids={ids}
              renderRow={renderRow}
              keyboardDismissMode="on-drag"
              keyboardShouldPersistTaps="handled"
              onEndReached={onEndReached}
            />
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
