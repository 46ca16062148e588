import {useRef} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Button} from '#/ui-kit/buttons/Button';
import {Text} from '#/ui-kit/Text';
import {useTimeout} from '#/ui-kit/useTimeout';
import type {PictureSource} from '#/ui-kit/WebImage';

import {Sheet} from './Sheet';

type ActionSheetItem = {
  key: string;
  title: string;
  icon?: PictureSource;
  /** Default: the sheet's `testID` followed by the item's key. */
  testID?: string;
};

type ActionSheetModalProps = {
  items: ActionSheetItem[];
  title?: string;
  subtitle?: string;
  isVisible: boolean;
  /** Called when the user has chosen an item or dismissed the sheet: clear `isVisible`. */
  onClose: () => void;
  /** Called once the sheet has disappeared, with the chosen item's key or "none". Act on the choice here. */
  onHide?: (selection: string) => void;
  testID?: string;
};

/** Milliseconds until `onHide`: phones can't open a camera or another sheet at the moment when this one disappears. */
const REST_AFTER_HIDING = 100;

/** A sheet with a list of actions. */
export const ActionSheetModal = ({
  items,
  title: heading,
  subtitle,
  isVisible,
  onClose,
  onHide,
  testID,
}: ActionSheetModalProps) => {
  const selection = useRef('');
  const later = useTimeout();

  const close = (key: string) => {
    selection.current = key;
    onClose();
  };

  return (
    <Sheet
      label={heading ?? items.map(({title}) => title).join(', ')}
      isVisible={isVisible}
      onClose={() => close('none')}
      onHidden={() => later(() => onHide?.(selection.current), REST_AFTER_HIDING)}
      testID={testID}
      style={styles.sheet}
    >
      {!!heading && (
        <Text accessibilityRole="header" style={styles.heading}>
          {heading}
        </Text>
      )}
      {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      {/* The list may be long: a phone can have many map apps. */}
      <ScrollView style={styles.list}>
        {items.map(({key, title, icon, testID: itemTestID}) => (
          <Button
            key={key}
            title={title}
            icon={icon}
            iconStyle={styles.icon}
            style={styles.item}
            titleStyle={styles.title}
            testID={itemTestID ?? (testID && `${testID}.${key}`)}
            onPress={() => close(key)}
          />
        ))}
      </ScrollView>
    </Sheet>
  );
};

const {colors, fonts} = AppConfig;

const styles = StyleSheet.create({
  heading: {fontFamily: fonts.semiBold, fontSize: fonts.title, color: colors.title, marginHorizontal: 20},
  subtitle: {fontSize: 15, color: colors.secondaryText, marginHorizontal: 20, marginTop: 2, marginBottom: 8},
  sheet: {alignItems: 'stretch', paddingTop: 12, paddingBottom: 4},
  list: {flexGrow: 0, flexShrink: 1},
  item: {justifyContent: 'flex-start', borderRadius: 0, marginBottom: 8},
  icon: {width: 28, height: 28},
  title: {color: colors.primaryText, textAlign: 'left'},
});
