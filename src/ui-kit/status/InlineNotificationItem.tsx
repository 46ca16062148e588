import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {AnnouncedText} from '#/ui-kit/accessibility/AnnouncedText';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

type InlineNotificationItemProps = {
  id: string;
  /** Determines the icon. Default: no icon. */
  state?: 'success' | 'error';
  onClosePress?: (id: string) => void;
  /** Shown in place of the close icon. */
  closeTitle?: string;
  /** The message. */
  children?: ReactNode;
};

/** A notice about an action: an icon for its result, a message, and a button to close or undo it. */
export const InlineNotificationItem = (props: InlineNotificationItemProps) => {
  const {id, state, onClosePress, closeTitle, children} = props;
  return (
    <View style={styles.row} testID="notice">
      {state ? (
        <View style={styles.icon}>{state === 'success' ? <Icons.StatusDone /> : <Icons.StatusCancelled red />}</View>
      ) : null}
      <AnnouncedText style={styles.message}>{children}</AnnouncedText>
      {onClosePress ? (
        <Touchable
          accessibilityLabel={closeTitle ?? t('global.noPublicDisabled')}
          borderless
          hitSlop={10}
          onPress={() => onClosePress(id)}
          style={styles.close}
        >
          {closeTitle ? <Text style={styles.closeTitle}>{closeTitle}</Text> : <Icons.NotificationClose />}
        </Touchable>
      ) : null}
    </View>
  );
};

const {colors} = AppConfig;
const styles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: 48,
    marginBottom: 4,
    padding: 16,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.background,
  },
  icon: {marginRight: 12},
  message: {flex: 1, fontSize: 15, color: colors.primaryText},
  close: {minHeight: 24, minWidth: 24, marginLeft: 12, alignItems: 'center', justifyContent: 'center'},
  closeTitle: {fontSize: 14, color: colors.main},
});
