import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import type {Id} from '#/core/utils/values';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';
import {WebImage, type PictureSource} from '#/ui-kit/WebImage';

import {HeaderButtonsRow, type HeaderButtonKind, type PrimaryData} from './HeaderButtonsRow';
import {openAddress} from './openAddress';
import {useMayEditContact} from './useMayEditContact';

type ProfileHeaderProps = {
  avatar?: PictureSource;
  /** Shown while `avatar` is loading and if it can't be loaded. */
  defaultAvatar?: PictureSource;
  svgImageSize?: number;
  /** The contact's name. */
  title?: string;
  /** A person's job title, or the kind of an organisation. */
  subtitle?: string;
  /** The employer's name. */
  organization?: string;
  organizationId?: Id;
  contactId?: Id;
  /** The screen that other screens are pushed from. */
  componentId?: PageId;
  /** The contact's own `can_edit`: whether the user may change it. */
  editByACL?: unknown;
  /** False hides "Edit" regardless of permissions. */
  canEdit?: boolean;
  onEditProfilePress?: () => void;
  showButtons?: boolean;
  /** Whether the buttons aren't known yet. Their space is reserved, so that none moves while being pressed. */
  isWaitingForButtons?: boolean;
  primaryDataForRow?: PrimaryData;
  toggleMoreModal?: () => void;
};

/** The top of a contact's page: photo, name, employer, and buttons to call or write. */
export const ProfileHeader = (props: ProfileHeaderProps) => {
  const {title = '', subtitle, organization, organizationId, contactId, componentId = '', canEdit = true} = props;
  const mayEdit = useMayEditContact(contactId, props.editByACL);

  const openEmployer = organizationId
    ? () => void NavigationService.pushScreen(componentId, 'contacts.Organization', {passProps: {organizationId}})
    : undefined;

  const onImageButtonPress = (kind: HeaderButtonKind, address?: string) => {
    if (kind === 'calendar') {
      const passProps = {contactId, contactDisplayName: title, showBackButton: true};
      void NavigationService.pushScreen(componentId, 'calendar.Calendar', {passProps});
    } else if (kind === 'more') {
      props.toggleMoreModal?.();
    } else if (address) {
      void openAddress(address);
    }
  };

  return (
    <View style={styles.header}>
      <WebImage
        source={props.avatar}
        defaultSource={props.defaultAvatar}
        svgImageSize={props.svgImageSize}
        imageStyle={styles.avatar}
      />
      <Text style={[styles.title, !subtitle && !organization && styles.lastLine]} accessibilityRole="header">
        {title}
      </Text>
      {!!subtitle && <Text style={[styles.subtitle, !organization && styles.lastLine]}>{subtitle}</Text>}
      {!!organization && (
        <Touchable
          onPress={openEmployer}
          accessibilityRole="link"
          accessibilityLabel={organization}
          style={styles.employer}
        >
          <Text style={styles.organization}>{organization}</Text>
        </Touchable>
      )}
      {props.showButtons && (
        <HeaderButtonsRow
          data={props.primaryDataForRow}
          isWaiting={props.isWaitingForButtons}
          onImageButtonPress={onImageButtonPress}
        />
      )}
      {canEdit && mayEdit && (
        <Touchable
          onPress={props.onEditProfilePress}
          testID="ProfileHeader.editButton"
          accessibilityLabel={`${t('linkRow.edit')}: ${title}`}
          style={styles.edit}
        >
          <Text style={styles.editTitle}>{t('linkRow.edit')}</Text>
        </Touchable>
      )}
    </View>
  );
};

const {colors, fonts} = AppConfig;

const styles = StyleSheet.create({
  header: {alignItems: 'center', paddingTop: 16},
  avatar: {width: 160, height: 160, borderRadius: 80},
  title: {
    alignSelf: 'stretch',
    marginTop: 12,
    paddingHorizontal: 16,
    textAlign: 'center',
    fontFamily: fonts.semiBold,
    fontSize: fonts.title,
    color: colors.title,
  },
  subtitle: {
    alignSelf: 'stretch',
    marginTop: 4,
    paddingHorizontal: 16,
    textAlign: 'center',
    fontSize: fonts.subtytle,
    color: colors.subtitle,
  },
  lastLine: {marginBottom: 8},
  employer: {minHeight: 44, justifyContent: 'center', paddingHorizontal: 16},
  organization: {textAlign: 'center', fontSize: fonts.subtytle, color: colors.link},
  edit: {
    position: 'absolute',
    top: 0,
    right: 0,
    // As wide as the column of "Edit" links in the rows below.
    minWidth: 75,
    height: 48,
    paddingLeft: 4,
    paddingRight: 16,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  editTitle: {fontSize: 12, color: colors.link},
});
