/*
 * Turns calls about petitions into requests for one configured surveys entity, where the `action`
 * (for a signature, the last argument of `post`) selects the operation. Both lists go through one
 * private method and differ only in their filters.
 */
import type {RestApi} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import type {AnyRecord, Id} from '#/core/utils/values';
import {
  PETITION_ACTIVITY_TYPE_NAME,
  type Petition,
  type SignedValues,
  type StructureReply,
} from '#/modules/surveys/types';
import type {PollSubmission} from '#/ui-kit/poll/types';

/** The requests about petitions for logged-in users. */
export class PetitionsApi {
  constructor(private api: RestApi) {}

  /** Returns the petitions that the contact can still sign. */
  getNewPetitions(contactId: Id) {
    // Petitions must also be active here, a filter that the completed list omits so that ended
    // ones stay in it.
    return this.getPetitions({
      contact_id: contactId,
      is_signed: 0,
      activity_type_id: PETITION_ACTIVITY_TYPE_NAME,
      is_active: 1,
    });
  }

  /** Returns the petitions that the contact has signed, including ended ones. */
  getCompletedPetitions(contactId: Id) {
    return this.getPetitions({contact_id: contactId, is_signed: 1, activity_type_id: PETITION_ACTIVITY_TYPE_NAME});
  }

  /**
   * Filters by petition and contact together, so the answers are one person's. The result is typed
   * as a list even though one petition is asked for.
   */
  getCompletedPetitionValues(petitionId: Id, contactId: Id) {
    return this.api.getList<SignedValues>(AppConfig.surveys.entity, {
      action: 'get_signed_values',
      filters: {survey_id: petitionId, contact_id: contactId},
    });
  }

  getPetition(petitionId: Id) {
    return this.api.get<StructureReply>(AppConfig.surveys.entity, petitionId, {action: 'get_structure'});
  }

  /**
   * The submission is sent under `fields` as it stands, so the caller must have completed it.
   */
  submitPetition(submission: PollSubmission) {
    return this.api.post(AppConfig.surveys.entity, {fields: submission}, 'sign');
  }

  private getPetitions(filters: AnyRecord) {
    return this.api.getList<Petition>(AppConfig.surveys.entity, {action: 'get_contact_surveys', filters});
  }
}
