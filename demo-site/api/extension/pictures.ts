/*
 * Answers requests to upload or delete a contact's picture. The right to edit the contact is
 * checked first, then the form's method decides: a deletion clears the contact's image_URL, an
 * upload puts the file into the site's picture map and saves its address in the contact.
 */
import {pictureAddress} from '../../site/address';
import {isAllowed} from '../access';
import {listReply} from '../actions';
import {ApiFailure} from '../errors';
import {contactOf, type Result} from './call';

const ENDINGS: Record<string, string> = {'image/png': 'png', 'image/jpeg': 'jpg', 'image/gif': 'gif'};

/** Stores or removes a contact's picture, which is sent as form data next to the request object. */
const changePicture: Result = (call) => {
  const {site, user, params, request} = call;
  const contact = contactOf(call);
  if (!isAllowed(site.viewOf(user), 'Contact', 'edit', contact)) {
    throw new ApiFailure('You do not have permission to edit this contact.', 'unauthorized');
  }
  if (request.form.method === 'DeletePic') {
    // Only the address is cleared; the file stays in site.pictures.
    site.tables.change('Contact', contact, {image_URL: undefined});
    return listReply([{id: contact.id}], params);
  }
  const file = request.uploads.image_file;
  // Undefined without a file and also for a type that ENDINGS lacks, so both end in the same
  // failure.
  const ending = file && ENDINGS[file.type];
  if (request.form.method !== 'UploadPic' || !ending) throw new ApiFailure('A picture is missing.', 'invalid_file');
  // With 2 pictures stored, a PNG for contact 7 becomes "upload-7-3.png".
  const name = `upload-${contact.id}-${site.pictures.size + 1}.${ending}`;
  site.pictures.set(name, file);
  site.tables.change('Contact', contact, {image_URL: pictureAddress(name)});
  return listReply([{id: contact.id, image_URL: pictureAddress(name)}], params);
};

export const PICTURE_ENTITIES: Record<string, Result> = {FernhopContact: changePicture};
