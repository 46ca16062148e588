import {Suspense, useState} from 'react';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId, ScreenProps} from '#/core/navigation/types';
import {useHasExtension, usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useOwnRequest} from '#/core/store/useOwnRequest';
import {toPlainText} from '#/core/utils/htmlText';
import {isSet, sameId, type Id} from '#/core/utils/values';
import {CommentsListItem} from '#/modules/comments';
import {showContact} from '#/modules/contacts';
import {ContactRow} from '#/ui-kit/contact/ContactRow';
import {LinkRow} from '#/ui-kit/contact/LinkRow';
import {TimeRow} from '#/ui-kit/dates/TimeRow';
import {pendingRow, type RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {ListSpacer} from '#/ui-kit/lists/ListSpacer';
import {RecordPage} from '#/ui-kit/record/RecordPage';
import {useRecord} from '#/ui-kit/record/useRecord';
import {DescRow} from '#/ui-kit/rows/DescRow';
import {TitleRow} from '#/ui-kit/rows/TitleRow';
import {TwoColumnsRow} from '#/ui-kit/rows/TwoColumnsRow';
import {iconButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {ChangeRoleModal} from '../components/ChangeRoleModal';
import {CasePriorityRow, CaseStatusRow} from '../components/MarkedRows';
import {Timeline} from '../components/Timeline';
import {Selectors} from '../slice';
import type {Case, CaseParticipant} from '../types';

type CaseDetailsProps = ScreenProps & {
  caseId: Id;
  /** Whether the page was opened from the list of all cases. */
  isDashboard?: boolean;
  /** The activities list that led here, to return to when the case is archived. */
  activitiesComponentId?: PageId;
};

/** The client's role as sites name it, in English or Ukrainian. */
const CLIENT = ['Client', 'Ініціатор'];

/** Whether a role can be given to somebody else or removed. The client's can't, as it isn't given by a relationship. */
const isChangeable = ({contact_id, relation_id, relation = ''}: CaseParticipant) =>
  Boolean(contact_id && relation_id) && !CLIENT.includes(relation);

const filesOf = (item: Case) => item['api.Attachment.get']?.values ?? [];

/** The page of a case, with its activities and participants. */
export default function CaseDetails({isDashboard, activitiesComponentId, ...props}: CaseDetailsProps) {
  const {componentId} = props;
  // Changes if the case gets another client, as the site then creates a new case.
  const [caseId, setCaseId] = useState(props.caseId);
  const caseTypes = useAppSelector(({cases}) => cases.caseTypes);
  const hasRoles = useHasExtension(AppConfig.cases.extVersion);
  const mayEdit = usePermission('case.edit.my');
  const mayArchive = usePermission('case.delete.my');
  const [chosen, setChosen] = useState<CaseParticipant | null>(null);
  const [isChanging, setIsChanging] = useState(false);
  const roleRequest = useOwnRequest();

  const page = useRecord({
    componentId,
    stored: useAppSelector(Selectors.case(caseId)),
    read: () => Actions.fetchOneRequest(caseId),
    remove: () => Actions.deleteOneRequest(caseId),
    onRemoved: activitiesComponentId ? () => void NavigationService.popToScreen(activitiesComponentId) : undefined,
  });
  // List rows lack fields that the form needs, such as this one.
  const isComplete = page.record?.['status_id.name'] !== undefined;

  const edit = iconButton(
    'EditActivityNavBarButton',
    'cases.nav-bar-edit-button',
    () => void NavigationService.showModal('cases.AddCase', {passProps: {caseId, isDashboard, onSaved: setCaseId}}),
  );
  const archive = iconButton('DeleteActivityNavBarButton', 'cases.nav-bar-delete-button', () =>
    page.askToRemove(
      t('cases.details.alert.archiveTitle'),
      t('cases.details.alert.archiveSubtitle'),
      t('cases.details.alert.submit'),
    ),
  );
  useTopBar(componentId, {
    rightButtons: page.record ? [...(mayEdit && isComplete ? [edit] : []), ...(mayArchive ? [archive] : [])] : [],
  });

  const assignRole = (role?: CaseParticipant) =>
    void NavigationService.showModal('cases.AddRoleModal', {passProps: {caseId, role}});
  const deleteRole = ({relation_id: relationId}: CaseParticipant) =>
    relationId && roleRequest.run(Actions.deleteCaseRole(relationId, caseId));

  const table = (item: Case): RowTable => ({
    title: () => <TitleRow title={item.subject} />,
    time: () => <TimeRow startDate={item.start_date} dateFormat="L" containerStyle={timeStyle} />,
    bigSeparator: () => <ListItemSeparator kind="long" />,
    type: () => (
      <TwoColumnsRow
        title={t('cases.details.type')}
        text={item['case_type_id.title'] ?? caseTypes.find(({id}) => sameId(id, item.case_type_id))?.title}
      />
    ),
    status: () => <CaseStatusRow item={item} />,
    priority: () =>
      item['priority_id.name'] && (
        <>
          <ListItemSeparator />
          <CasePriorityRow item={item} />
        </>
      ),
    detailsHeader: () => {
      if (page.isFetching && !isComplete) return pendingRow;
      return (
        (item.details || filesOf(item).length > 0) && <ListSectionHeader title={t('cases.details.detailsHeader')} />
      );
    },
    summary: () => (
      <DescRow
        summary={toPlainText(item.short_description)}
        description={item.details}
        onPress={() =>
          void NavigationService.pushScreen(componentId, 'global.DescriptionScreen', {
            passProps: {
              mainTitle: t('cases.details.detailsHeader'),
              description: item.details,
              title: item.subject,
            },
          })
        }
      />
    ),
    'attached-files': () =>
      filesOf(item).map(({id, name, url}, i) => (
        <LinkRow key={id} type="file" title={name} url={url} displayIcon={i === 0} />
      )),
    activitiesHeader: () =>
      item.relatedActivities && (
        <ListSectionHeader
          title={t('cases.details.activities')}
          butonTitle={t('cases.details.addActivity')}
          onPress={
            isSet(item.can_create_activity)
              ? () =>
                  void NavigationService.showModal('activities.CreateActivity', {
                    passProps: {caseId, onActivityCreated: page.refetch},
                  })
              : undefined
          }
        />
      ),
    activities: () =>
      item.relatedActivities && (
        <Timeline
          activities={item.relatedActivities}
          onPress={(activityId) =>
            void NavigationService.pushScreen(componentId, 'activities.ActivityDetails', {
              passProps: {
                activityId,
                onActivityCreated: page.refetch,
                afterDeleteActivity: page.refetch,
                disableNavigateToCase: true,
              },
            })
          }
        />
      ),
    participantsHeader: () =>
      hasRoles &&
      item.participants && (
        <ListSectionHeader
          title={t('cases.details.participants')}
          butonTitle={t('cases.details.addRole')}
          onPress={isSet(item.can_add_all_roles) ? () => assignRole() : undefined}
        />
      ),
    participants: () =>
      item.participants?.map((participant) => (
        <ContactRow
          key={[participant.contact_id, participant.relation_id, participant.relation_type].join('.')}
          id={participant.contact_id}
          name={participant.name}
          avatarUrl={participant.image_URL}
          contactType={participant.contact_type}
          role={participant.relation}
          onPress={() => {
            if (participant.contact_id) showContact(participant.contact_id, participant);
            else assignRole(participant);
          }}
          actionVisible={isChangeable(participant)}
          onActionPress={() => {
            setChosen(participant);
            setIsChanging(true);
          }}
          testID={`CaseDetails.participant.${participant.relation}`}
        />
      )),
    comments: () =>
      AppConfig.cases.commentsEnabled && (
        <Suspense>
          <ListSpacer />
          <CommentsListItem componentId={componentId} forEntityType="case" forEntityId={caseId} />
        </Suspense>
      ),
  });

  return (
    <RecordPage
      page={page}
      rows={AppConfig.cases.detailsList}
      table={table}
      failureSvg="noCases"
      failureTitle={page.isMissing ? t('contacts.userProfile.noDataTitle') : undefined}
      failureText={page.isMissing ? t('cases.details.noCase') : undefined}
      isBusy={roleRequest.isRunning}
      testID="cases.CaseDetails"
    >
      <ChangeRoleModal
        isVisible={isChanging}
        onClose={() => setIsChanging(false)}
        onChange={() => chosen && assignRole(chosen)}
        onDelete={() => chosen && deleteRole(chosen)}
      />
    </RecordPage>
  );
}

const timeStyle = {paddingHorizontal: 16, paddingBottom: 12};
