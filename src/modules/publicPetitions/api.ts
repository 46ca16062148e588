/*
 * Sends the visitors' petition requests through the public methods of the REST client: the list,
 * one petition's structure and a signature.
 */
import type {RestApi} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import type {Id} from '#/core/utils/values';
import {PETITION_ACTIVITY_TYPE_NAME, type Petition, type SurveyStructure} from '#/modules/surveys/types';
import type {PollSubmission} from '#/ui-kit/poll/types';

/** The requests about petitions for visitors. */
export class PublicPetitionsApi {
  constructor(private api: RestApi) {}

  /** Returns all petitions of the site, including ended ones. */
  getAllPetitions() {
    return this.api.getPublic<Petition>(AppConfig.surveys.entity, {
      action: 'get_contact_surveys',
      filters: {activity_type_id: PETITION_ACTIVITY_TYPE_NAME},
    });
  }

  /**
   * Also serves petitions that were signed already; the reducer then fills in the answers from the
   * phone.
   */
  getPetition(petitionId: Id) {
    return this.api.getSinglePublic<SurveyStructure>(AppConfig.surveys.entity, petitionId, {action: 'get_structure'});
  }

  /**
   * The answers go under `fields`; `sign` is passed separately from them.
   */
  submitPetition(submission: PollSubmission) {
    return this.api.postPublic(AppConfig.surveys.entity, {fields: submission}, 'sign');
  }
}
