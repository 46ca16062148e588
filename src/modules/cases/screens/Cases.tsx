import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useFeatureBar} from '#/core/navigation/useFeatureBar';
import {useRecordLinks} from '#/core/navigation/useRecordLinks';
import {useList} from '#/core/store/listIn';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {filterButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {CaseItem} from '../components/CaseItem';
import {caseListKey, casesList, Selectors} from '../slice';

type CasesProps = ScreenProps & {
  /** Set if opened from an organisation's page. The cases are the user's own even then. */
  isContactScreen?: boolean;
  contactId?: Id;
};

const openFilter = () => void NavigationService.showModal('cases.Filter');

/** The user's own cases: the Cases tab, also opened from the menus. */
export default function Cases({contactId, isContactScreen: _forRights, ...page}: CasesProps) {
  const {componentId} = page;
  const dispatch = useDispatch();
  const userId = useAppSelector(({auth}) => auth.userId);
  const list = useList(casesList, caseListKey());
  const filter = useAppSelector(Selectors.filter());
  const countFilters = countCriteria(filter);

  const toFilter = filterButton('cases.nav-filter-button', openFilter, countFilters);
  useFeatureBar(page, {
    title: t('tabs.my-cases'),
    rightButtons: [toFilter, ...(AppConfig.cases.rightButtons ?? [])],
  });

  const openCase = (caseId?: Id, isAutomatic = false) =>
    caseId && NavigationService.pushScreen(componentId, 'cases.CaseDetails', {passProps: {caseId}, isAutomatic});
  useRecordLinks(componentId, {Case: (id) => openCase(id, true)});

  const fetchPage = (reset: boolean) => dispatch(Actions.fetchCasesPageRequest(reset));
  useFirstAppear(() => {
    fetchPage(true);
    dispatch(Actions.fetchCaseDependencies());
  });

  return (
    <ListScreen
      testID="cases.Cases"
      {...list}
      renderRow={(id) => <CaseOfList id={id} onPress={() => void openCase(id)} />}
      fetchPage={fetchPage}
      refetch={() => dispatch(Actions.fetchCasesSnapshotRequest())}
      onChangeCriteria={countFilters ? openFilter : undefined}
      empty={
        <EmptyScreenState
          svg="noCases"
          title={t(
            !contactId || sameId(contactId, userId) ? 'cases.emptyState.title' : 'cases.emptyState.noCasesOfContact',
          )}
          subtitle={t('cases.emptyState.subtitle')}
          onRetryPress={() => fetchPage(true)}
        />
      }
    />
  );
}

const CaseOfList = ({id, onPress}: {id: string; onPress: () => void}) => {
  const item = useAppSelector(Selectors.case(id));
  return item ? <CaseItem item={item} onPress={onPress} /> : null;
};
