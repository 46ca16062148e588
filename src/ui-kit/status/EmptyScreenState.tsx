import {createElement} from 'react';
import {Image, StyleSheet, View, type ImageSourcePropType, type StyleProp, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {error} from '#/icons/pictures/error';
import {noActivities} from '#/icons/pictures/noActivities';
import {noCases} from '#/icons/pictures/noCases';
import {noEvents} from '#/icons/pictures/noEvents';
import {noNotes} from '#/icons/pictures/noNotes';
import {noNotifications} from '#/icons/pictures/noNotifications';
import {noPermission} from '#/icons/pictures/noPermission';
import {searchEmpty} from '#/icons/pictures/searchEmpty';
import {useAnnouncement} from '#/ui-kit/accessibility/useAnnouncement';
import {BorderButton} from '#/ui-kit/buttons/BorderButton';
import {Button} from '#/ui-kit/buttons/Button';
import {Text} from '#/ui-kit/Text';

type EmptyScreenStateProps = {
  /** Name of a picture, such as `noEvents` or `searchEmpty`. An unknown name shows `error`. */
  svg?: string;
  image?: ImageSourcePropType;
  title?: string;
  subtitle?: string;
  /** Determines the default title. */
  type?: keyof typeof typeTitles;
  /** If given, there is a retry button. */
  onRetryPress?: () => void;
  /** `border` for an outlined button, anything else (`plain`) for a filled one. */
  retryType?: string;
  retryTitle?: string;
  stylesButton?: StyleProp<ViewStyle>;
};

/**
 * Shown in place of a list that is empty, couldn't be loaded or may not be seen. Screen readers announce its title when
 * it appears, as the user is waiting for rows or typing a search term.
 */
export const EmptyScreenState = ({
  svg,
  image,
  title,
  subtitle,
  type = 'error',
  onRetryPress,
  retryType = 'border',
  retryTitle = t('emptyStates.retry'),
  stylesButton,
}: EmptyScreenStateProps) => {
  const said = title || typeTitles[type]();
  useAnnouncement(said);
  return (
    <View style={styles.page}>
      {image ? <Image source={image} resizeMode="contain" style={styles.image} /> : null}
      {svg ? <EmptyStatePicture name={svg} /> : null}
      <Text accessibilityRole="header" style={styles.title}>
        {said}
      </Text>
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      {onRetryPress ? (
        <RetryButton border={retryType === 'border'} title={retryTitle} onPress={onRetryPress} style={stylesButton} />
      ) : null}
    </View>
  );
};

const typeTitles = {
  error: () => t('emptyStates.errorTitle'),
  noPermission: () => t('emptyStates.noPermissionTitle'),
  updateExtension: () => t('emptyStates.updateExtensionTitle'),
};

type RetryButtonProps = {border: boolean; title: string; onPress: () => void; style: StyleProp<ViewStyle>};

const RetryButton = ({border, title, onPress, style}: RetryButtonProps) =>
  border ? (
    <BorderButton
      testID="EmptyScreenState.retryButton"
      title={title}
      onPress={onPress}
      style={[styles.borderButton, style]}
    />
  ) : (
    <Button primary title={title} onPress={onPress} style={styles.button} />
  );

/** Functions, so that each drawing's code runs only when it is first shown. */
const pictures = {
  error: () => error,
  noActivities: () => noActivities,
  noCases: () => noCases,
  noEvents: () => noEvents,
  noNotes: () => noNotes,
  noNotifications: () => noNotifications,
  noPermission: () => noPermission,
  searchEmpty: () => searchEmpty,
};

const isPicture = (name: string): name is keyof typeof pictures => Object.hasOwn(pictures, name);

const EmptyStatePicture = ({name}: {name: string}) => createElement(pictures[isPicture(name) ? name : 'error']());

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.seondaryBackground},
  image: {width: 176, height: 176, borderRadius: 88},
  title: {
    width: '70%',
    marginTop: 16,
    textAlign: 'center',
    fontFamily: fonts.semiBold,
    fontSize: fonts.emptyStateTitle,
    lineHeight: fonts.emptyStateTitleLineHeight,
    color: colors.title,
  },
  subtitle: {
    width: '70%',
    marginTop: 8,
    textAlign: 'center',
    fontSize: fonts.emptyStateSubtitle,
    lineHeight: fonts.emptyStateSubtitleLineHeight,
    color: colors.subtitle,
  },
  button: {marginTop: 16},
  borderButton: {marginTop: 16},
});
