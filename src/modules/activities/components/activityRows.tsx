import {Suspense} from 'react';
import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t, type MessageKey} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {toPlainText} from '#/core/utils/htmlText';
import {Icons} from '#/icons/Icons';
import {CommentsListItem} from '#/modules/comments';
import type {CustomFieldGroups} from '#/modules/customFields/types';
import {Button} from '#/ui-kit/buttons/Button';
import {LinkRow} from '#/ui-kit/contact/LinkRow';
import {LocationRow} from '#/ui-kit/contact/LocationRow';
import {TimeRow} from '#/ui-kit/dates/TimeRow';
import {pendingRow, type ConfiguredRow, type RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {ListSpacer} from '#/ui-kit/lists/ListSpacer';
import {DescRow} from '#/ui-kit/rows/DescRow';
import {TitleRow} from '#/ui-kit/rows/TitleRow';
import {TwoColumnsRow} from '#/ui-kit/rows/TwoColumnsRow';

import {hasAllFields} from '../slice';
import type {Activity} from '../types';
import {EntityLinkRow, PriorityRow, StatusRow} from './DetailRows';
import {participantRows} from './participantRows';

type ActivityRowsOptions = {
  activity: Activity;
  /** Whether the activity is being fetched. Rows of lists have neither its files nor its event. */
  isFetching: boolean;
  componentId: PageId;
  /** The activities list below this page. The case's page returns there when the case is archived. */
  listComponentId?: PageId;
  /** Set if the activity was opened from the case's page: a link back to it would pile up pages. */
  isLinkDisabled?: boolean;
  mayViewCase: boolean;
  /** Without it the status can't be changed. */
  onStatusPress?: () => void;
  customFields?: CustomFieldGroups;
};

const MAX_SUMMARY_LENGTH = 170;

const summaryOf = ({short_description, details}: Activity) => {
  const text = toPlainText(short_description || details);
  return text.length > MAX_SUMMARY_LENGTH ? `${text.slice(0, MAX_SUMMARY_LENGTH)}...` : text;
};

/** Returns renderers for the rows that the configuration lists for an activity's page. */
export const activityRows = (options: ActivityRowsOptions): RowTable => {
  const {activity, isFetching, componentId, isLinkDisabled, customFields} = options;
  const {id: activityId, subject, details, location, relatedEvent, source_record_id, source_record_type} = activity;
  const priority = activity['priority_id.name'];
  const attachments = activity['api.Attachment.get']?.values ?? [];
  const summary = summaryOf(activity);
  const isRestPending = isFetching && !hasAllFields(activity);

  const push = (screen: string, passProps: Record<string, unknown>) => () =>
    void NavigationService.pushScreen(componentId, screen, {passProps});
  const openCase = options.mayViewCase
    ? push('cases.CaseDetails', {caseId: source_record_id, activitiesComponentId: options.listComponentId})
    : () => void NavigationService.showModal('global.NoPermission');

  const separatorIf = (value: unknown, {kind}: ConfiguredRow) => (value ? <ListItemSeparator kind={kind} /> : null);

  return {
    title: () => <TitleRow title={subject} />,
    time: () => (
      <TimeRow
        startDate={activity.activity_date_time}
        duration={activity.duration}
        showPadding={!subject}
        containerStyle={styles.time}
      />
    ),
    text: ({field, title}) => (
      <TwoColumnsRow
        title={t(title as MessageKey)}
        text={activity[field as keyof Activity] as string}
        testID="ActivityDetails.text"
      />
    ),
    status: () => (
      <StatusRow
        status={activity.status || activity['status_id.label']}
        statusId={activity['status_id.name']}
        actionTitle={t('activities.details.editStatus')}
        onPress={options.onStatusPress}
      />
    ),
    prioritySeparator: (row) => separatorIf(priority, row),
    priority: () => <PriorityRow priority={activity['priority_id.label']} priorityId={priority} />,
    entitySeparator: (row) => separatorIf(source_record_id, row),
    'entity-link': () => {
      if (source_record_type === 'case') {
        return (
          <EntityLinkRow
            title={t('activities.details.caseTitle')}
            text={activity.source_record_title}
            onPress={openCase}
            disabled={isLinkDisabled}
          />
        );
      }
      if (isRestPending && source_record_type === 'event') return pendingRow;
      return (
        <EntityLinkRow
          title={t('activities.details.eventTitle')}
          text={relatedEvent?.event_title}
          onPress={push('events.EventDetails', {eventId: relatedEvent?.event_id})}
          disabled={isLinkDisabled}
        />
      );
    },
    detailsHeader: () => summary && <ListSectionHeader title={t('activities.details.detailsHeader')} />,
    summary: () => (
      <DescRow
        summary={summary}
        description={details}
        onPress={push('global.DescriptionScreen', {
          mainTitle: t('activities.details.detailsHeader'),
          description: details,
          title: subject,
        })}
      />
    ),
    conditionalSpacer: () => (location || attachments.length > 0) && <ListSpacer />,
    location: () => location && <LocationRow location={location} displayIcon />,
    'attached-files': () =>
      isRestPending
        ? pendingRow
        : attachments.map(({id, name, url}, i) => (
            <LinkRow key={id} type="file" title={name} url={url} displayIcon={i === 0} testID="ActivityDetails" />
          )),
    participantsHeader: () => <ListSectionHeader title={t('activities.details.participantsHeader')} />,
    participants: () => participantRows(activity, componentId),
    comments: () =>
      AppConfig.activities.commentsEnabled && (
        <Suspense>
          <ListSpacer />
          <CommentsListItem componentId={componentId} forEntityType="activity" forEntityId={activityId} />
        </Suspense>
      ),
    additionalInfo: () =>
      customFields &&
      customFields.ids?.length !== 0 && (
        <Button
          icon={Icons.Dots}
          iconStyle={styles.dots}
          stroke={AppConfig.colors.link}
          title={t('contacts.userProfile.customFieldsButton')}
          onPress={push('customFields.AdditionalInfo', {
            id: activityId,
            type: 'Activity',
            activityType: activity.activity_type_id,
            editByACL: activity.can_edit,
          })}
          testID="activities.additionalInfoButton"
        />
      ),
  };
};

const styles = StyleSheet.create({
  time: {paddingHorizontal: 16, paddingBottom: 12},
  dots: {width: 20, height: 20},
});
