/*
 * Exports examples of a contact's header and of the image component beneath such pictures. The
 * header is shown once with full data and once with long texts and a fallback icon, and the image
 * once with a failing source and once with none.
 */
import {Icons} from '#/icons/Icons';
import {ProfileHeader} from '#/ui-kit/contact/ProfileHeader';
import {WebImage} from '#/ui-kit/WebImage';

import type {Example} from '../Example';
import {face} from '../samplePictures';
import {nothing, samples} from '../samples';

/**
 * The radius is half of the 80 pixel side, which turns the square into a circle. Change the three
 * numbers together.
 */
const size = {width: 80, height: 80, borderRadius: 40};

export const examples: Example[] = [
  {
    name: 'ProfileHeader',
    Component: () => (
      <ProfileHeader
        avatar={{uri: face}}
        defaultAvatar={Icons.BlankProfile}
        svgImageSize={160}
        title={samples.name}
        subtitle="Treasurer"
        organization="Fair Winds Trust"
        organizationId={3}
        contactId={7}
        showButtons
        primaryDataForRow={{phone: '+49 30 901820', email: 'ada@example.org'}}
        onEditProfilePress={nothing}
        toggleMoreModal={nothing}
      />
    ),
  },
  {
    name: 'ProfileHeader, without a picture and with long texts',
    Component: () => (
      <ProfileHeader
        avatar={Icons.BlankOrganization}
        svgImageSize={160}
        title={samples.longWord}
        subtitle={samples.ukrainian}
        canEdit={false}
        showButtons
      />
    ),
  },
  {
    name: 'WebImage, failed',
    // The `.invalid` domain is reserved and never resolves, so the request fails on a developer's
    // machine too, and the fallback is what remains to show.
    Component: () => (
      <WebImage
        source={{uri: 'https://nowhere.invalid/face.png'}}
        defaultSource={Icons.BlankHousehold}
        svgImageSize={80}
        imageStyle={size}
      />
    ),
  },
  {
    name: 'WebImage, none',
    Component: () => <WebImage defaultSource={Icons.BlankProfile} svgImageSize={80} imageStyle={size} />,
  },
];
