import {useState} from 'react';
import {View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useHardwareBack, useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId, ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {TopTabs} from '#/ui-kit/tabs/TopTabs';
import {askToChangeServer} from '#/ui-kit/topBar/askToChangeServer';
import {filterButton} from '#/ui-kit/topBar/iconButton';
import {publicTabButtons} from '#/ui-kit/topBar/publicTabButtons';

import {EventsList} from '../components/EventsList';
import {MyEventsList} from '../components/MyEventsList';
import {PublicEventsTips} from '../components/PublicEventsTips';

/** The visitors' tab: the site's public events, and those they have registered for on this phone. */
export default function PublicEvents({componentId}: ScreenProps) {
  const [selected, setSelected] = useState(0);
  const siteName = useAppSelector(({auth}) => auth.siteName);
  const filter = useAppSelector(({events}) => events.filter);
  const {leftButtons, rightButtons: login} = publicTabButtons('publicEvents');
  const toFilter = filterButton(
    'public-events.filter',
    () => void NavigationService.showModal('events.Filters'),
    countCriteria(filter),
  );
  useTopBar(componentId, {
    title: siteName,
    titleFills: DeviceMetrics.isAndroid,
    leftButtons,
    // The login button stays in the corner, where the last tip points.
    rightButtons: [...(selected === 0 ? [toFilter] : []), ...AppConfig.publicEvents.rightButtons, ...login],
  });

  return (
    <View style={{flex: 1}}>
      {AppConfig.auth.showDomain && <BackToSites componentId={componentId} />}
      <TopTabs
        titles={[t('events.list.allEvents'), t('events.list.myEvents')]}
        selected={selected}
        onSelect={setSelected}
        pages={[
          <EventsList key="all" componentId={componentId} listKey="all" />,
          <MyEventsList key="my" componentId={componentId} />,
        ]}
      />
      <PublicEventsTips />
    </View>
  );
}

/** Going back offers to change the site, as there is no page below the tab. */
const BackToSites = ({componentId}: {componentId: PageId}) => {
  useHardwareBack(componentId, () => {
    askToChangeServer();
    return true;
  });
  return null;
};
