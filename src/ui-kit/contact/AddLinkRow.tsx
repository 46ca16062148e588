/*
 * A pressable row with an icon and a one-line title. The type only selects the icon, and what a
 * press does is left to the caller.
 */
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {linkKind, type LinkType} from './linkKinds';

type AddLinkRowProps = {title: string; type?: LinkType; onPress?: () => void; testID?: string};

/** Shown in place of a contact's entries when there are none and the user may add one. */
export const AddLinkRow = ({title, type, onPress, testID}: AddLinkRowProps) => {
  // Renamed with a capital because JSX takes a lowercase tag for a built-in element, not a
  // variable.
  const {icon: Icon} = linkKind(type);
  return (
    <Touchable onPress={onPress} testID={testID} accessibilityLabel={title} style={styles.area}>
      <View style={styles.row}>
        <Icon width={24} height={24} />
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
      </View>
    </Touchable>
  );
};

/**
 * The title's flex gives it the width left beside the icon, so a long one is cut there.
 */
const styles = StyleSheet.create({
  area: {minHeight: 48, justifyContent: 'center', paddingHorizontal: 16},
  row: {flexDirection: 'row', alignItems: 'center', gap: 16},
  title: {flex: 1, fontSize: 15, color: AppConfig.colors.link},
});
