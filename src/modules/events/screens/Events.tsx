import {useState, type ReactElement} from 'react';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useFeatureBar} from '#/core/navigation/useFeatureBar';
import {useRecordLinks} from '#/core/navigation/useRecordLinks';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Container} from '#/ui-kit/Container';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';
import {PermissionAndSystemCheck} from '#/ui-kit/status/PermissionAndSystemCheck';
import {TopTabs} from '#/ui-kit/tabs/TopTabs';
import {filterButton} from '#/ui-kit/topBar/iconButton';

import {EventsList} from '../components/EventsList';
import {MyEventsList} from '../components/MyEventsList';

type EventsProps = ScreenProps & {
  /** Shows only the events of the contact. */
  isContactScreen?: boolean;
  contactId?: Id;
};

/** The Events tab: the organisation's events, and the user's own. */
export default function Events({isContactScreen, contactId, ...page}: EventsProps) {
  const {componentId} = page;
  const [selected, setSelected] = useState(0);
  const filter = useAppSelector(({events}) => events.filter);

  const toFilter = filterButton(
    'events.filter-button',
    () => void NavigationService.showModal('events.Filters'),
    countCriteria(filter),
  );
  const ownButtons = AppConfig.events.rightButtons;
  useFeatureBar(page, {
    title: t('events.eventsScreen.screenTitle'),
    rightButtons: selected === 0 ? [toFilter, ...ownButtons] : ownButtons,
    name: 'events',
  });

  // Several of these pages may be open; only the tab's own responds.
  useRecordLinks(componentId, {
    Participant: 'tab',
    Event: (eventId = '') =>
      NavigationService.pushScreen(componentId, 'events.EventDetails', {passProps: {eventId}, isAutomatic: true}),
  });

  if (isContactScreen && contactId) {
    return (
      <Permitted permission="event.view.my">
        <EventsList componentId={componentId} listKey={`contact-${contactId}`} />
      </Permitted>
    );
  }
  return (
    <TopTabs
      titles={[t('events.list.allEvents'), t('events.list.myEvents')]}
      selected={selected}
      onSelect={setSelected}
      pages={[
        <Permitted key="all" permission="event.view.all">
          <EventsList componentId={componentId} listKey="all" />
        </Permitted>,
        <Permitted key="my" permission="event.view.my">
          <MyEventsList componentId={componentId} />
        </Permitted>,
      ]}
    />
  );
}

const Permitted = ({permission, children}: {permission: string; children: ReactElement}) => (
  <PermissionAndSystemCheck
    permissionNeeded={permission}
    noPermission={
      <Container>
        <NetworkActivityBar />
        <EmptyScreenState
          svg="noPermission"
          title={t('emptyStates.noPermissionTitle')}
          subtitle={t('emptyStates.noPermissionSubsitle')}
        />
      </Container>
    }
  >
    {children}
  </PermissionAndSystemCheck>
);
