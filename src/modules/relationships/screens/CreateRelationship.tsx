/*
 * Serves as the form for new relationships and for changing one, depending on `relationId`. The
 * type and dates are fields of the form record, while the contacts are kept apart, because they
 * can only be chosen for a new relationship. Saving sends everything in a single action, and it
 * relies on the check for problems having found a type. A failed save comes back as an error that
 * is turned into a message here.
 */
import {useState} from 'react';
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {DateUtils} from '#/core/utils/DateUtils';
import type {Id} from '#/core/utils/values';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {ContactsField} from '#/modules/search/ContactsField';
import {DateRange} from '#/ui-kit/filter/DateRange';
import {EditForm} from '#/ui-kit/form/EditForm';
import {optionsWithNone, TypesPickerField} from '#/ui-kit/form/TypesPickerField';
import {useEditForm, type Problem} from '#/ui-kit/form/useEditForm';
import {useFormRecord} from '#/ui-kit/form/useFormRecord';
import {useChoices} from '#/ui-kit/status/useChoices';

import {Actions} from '../actions';
import {DuplicateRelationships} from '../DuplicateRelationships';
import {optionOf, optionsFor, otherTypeOf, seenFrom} from '../sides';
import {Selectors} from '../slice';

type CreateRelationshipProps = ScreenProps & {
  /** The contact whose relationships are shown. */
  contactId: Id;
  /** The relationship to change; missing for a new one. */
  relationId?: Id;
};

/**
 * Used both when saving and when contacts are to be searched before a type is chosen.
 */
const NO_TYPE: Problem = {message: 'relationships.createRelationScreen.validation.errors.title', field: 'type'};

/** Convert a calendar day to the time when it begins on the phone, and back; 0 for none. */
const startOf = (day?: string) => (day ? DateUtils.timestampFromServerDate(day.slice(0, 10)) : 0);
/**
 * The inverse of `startOf`: '2024-03-05 00:00:00' becomes the start of that day on the phone and
 * is sent as '2024-03-05'. A time of 0 becomes '', so a date that was removed is sent as empty.
 */
const dayOf = (time: number) => (time ? DateUtils.formatDate(time, 'YYYY-MM-DD') : '');

/** Creates relationships of one type between a contact and others, or changes a single one. */
export default function CreateRelationship({contactId, relationId, ...page}: CreateRelationshipProps) {
  const dispatch = useDispatch();
  // Undefined for a new relationship, but also for an existing one that isn't in the store yet.
  // Whether the form is editing is therefore told by `relationId`.
  const relation = useAppSelector(Selectors.relation(relationId));
  const types = useAppSelector(Selectors.typesOf(contactId));
  const choices = useChoices(Actions.fetchRelationshipsTypes(contactId));
  // The form works with an option's value and with times, so the stored relationship is converted
  // first. Without one, the type is '' and both dates are 0.
  const {fields, change, toSend, ...record} = useFormRecord({
    stored: {
      type: relation ? optionOf(relation, contactId).value : '',
      start: startOf(relation?.start_date),
      end: startOf(relation?.end_date),
    },
    isNew: !relationId,
    // Reading only makes sense for an existing relationship, so the id is set here.
    read: () => Actions.fetchOne(relationId!),
  });
  const {type, start, end} = fields;
  // Only used while there is no relationship; otherwise the other side of the relationship is the
  // one contact.
  const [chosen, setChosen] = useState<Id[]>([]);
  const others = relation ? [seenFrom(relation, contactId).other.id] : chosen;
  // The field for contacts gets nothing but ids, so the contact of an existing relationship is
  // requested separately.
  useFirstAppear(() => {
    if (relation) dispatch(ContactsActions.checkDownloadContacts(others));
  });

  const options = relation ? optionsFor(types, relation, contactId) : types;
  // Undefined while no type is chosen or the types haven't arrived. The contacts can't be searched
  // until it is found.
  const option = options.find(({value}) => value === type);

  const form = useEditForm({
    ...page,
    // The type comes first, because it determines which contacts can be chosen. Undefined means
    // that there is no problem.
    findProblem: () => {
      if (!option) return NO_TYPE;
      if (others.length) return undefined;
      return {message: 'relationships.createRelationScreen.validation.selectContacts', field: 'contacts'};
    },
    // The option stands for a type together with the side that the shown contact takes, so it is
    // split into the type's id and the position. A position of 'a' puts the shown contact on side
    // A.
    save: () =>
      Actions.updateRelationshipRequest({
        formId: page.componentId,
        relationId,
        contactId,
        assignedContacts: others,
        relationTypeId: toSend('type', option!.relationship_type_id),
        contactPositionA: option!.contact_position_in_relations === 'a',
        startDate: toSend('start', dayOf(start)),
        endDate: toSend('end', dayOf(end)),
      }),
    // If one of three chosen contacts has such a relationship already, the other two were still
    // created, and the message gives a count of 1.
    saveFailure: (error) => {
      if (error instanceof DuplicateRelationships) {
        return t('relationships.createRelationScreen.error.duplicateRelationship', {count: error.count});
      }
      return t(`relationships.createRelationScreen.error.${relationId ? 'update' : 'create'}Error`);
    },
    failureTitle: t('relationships.createRelationScreen.error.errorTitle'),
    saveTestID: 'saveRelationshipButton',
    cancelTestID: 'cancelRelationshipButton',
  });

  // The date range reports both dates at once. If the start is the same as before, only the end is
  // changed, and otherwise only the start.
  return (
    <EditForm
      form={form}
      requests={[record, choices]}
      testID="CreateRelationshipScreen"
      errorTestID="CreateRelationshipScreen.error"
    >
      <TypesPickerField
        fieldLabel={t('relationships.createRelationScreen.relationshipType')}
        selectedValue={type}
        onValueChange={(value) => {
          // For an existing relationship, clearing the contacts below has no effect, as its
          // contact isn't taken from `chosen`.
          change({type: value});
          // Another type may need contacts of another kind.
          setChosen([]);
        }}
        renderOptions={optionsWithNone(t('relationships.createRelationScreen.validation.selectType'), options)}
        error={form.hasError('type')}
        testID="CreateRelationshipScreen.relationshipType"
      />
      <ContactsField
        title={t('relationships.createRelationScreen.contactsPickerHeader')}
        ids={others}
        onChange={setChosen}
        most={relation ? 1 : undefined}
        fixedId={relation && others[0]}
        contactType={option && otherTypeOf(option)}
        mayFind={() => {
          // Shows the missing type at once, and returning false keeps the search from being used
          // without it.
          if (!option) form.show(NO_TYPE);
          return Boolean(option);
        }}
        testID="CreateRelationshipScreen"
      />
      <DateRange
        start={start}
        end={end}
        onChange={(dates) => change(dates.start === start ? {end: dates.end} : {start: dates.start})}
        testID="CreateRelationshipScreen.dates"
      />
    </EditForm>
  );
}
