import {useState} from 'react';

import {t} from '#/core/i18n/t';
import {AppState} from '#/core/services/AppState';
import {describeError} from '#/core/utils/describeError';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {dialogs} from '#/platform/dialogs';
import {imagePicker} from '#/platform/imagePicker';

import {askForSettings} from '../askForSettings';
import type {NewPicture} from '../types';

const sources = {camera: imagePicker.takePhoto, library: imagePicker.chooseFromLibrary};

/** The picture of a contact's form. `current` is the one that the site has. */
export const usePicture = (current?: string) => {
  /** Undefined if unchanged; null to remove the site's picture. */
  const [picture, setPicture] = useState<NewPicture | null>();
  const [isPicking, setIsPicking] = useState(false);

  const pick = async (source: keyof typeof sources) => {
    setIsPicking(true);
    // Taking a picture doesn't count as leaving the app: nothing is saved or re-fetched.
    AppState.setPauseTracking(true);
    try {
      const picked = await sources[source]();
      if (picked) setPicture(picked);
    } catch (error) {
      if ((error as Error).message === 'permission') {
        askForSettings(t('image.noPermissionTitle'), t('image.noPermission'));
      } else {
        console.warn(`PICK PICTURE ERROR: ${describeError(error)}`);
        dialogs.alert(t('common.error'), t('emptyStates.errorTitle'));
      }
    }
    AppState.setPauseTracking(false);
    setIsPicking(false);
  };

  return {
    picture,
    /** The address of the picture to show; empty if there is none. */
    address: picture === undefined ? QuilleryUtils.fixImageURL(current) : (picture?.uri ?? ''),
    isPicking,
    choose: (choice: string) => {
      if (choice === 'camera' || choice === 'library') void pick(choice);
      // If the site has no picture, only the new one has to be dropped.
      else if (choice === 'remove') setPicture(current ? null : undefined);
    },
  };
};

export type Picture = ReturnType<typeof usePicture>;
