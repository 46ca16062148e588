import {useRef} from 'react';
import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Button} from '#/ui-kit/Button';
import {Sheet} from '#/ui-kit/Sheet';
import {useLater} from '#/ui-kit/useLater';
import type {PictureSource} from '#/ui-kit/WebImage';

type ActionSheetItem = {key: string; title: string; icon?: PictureSource};

type ActionSheetModalProps = {
  items: ActionSheetItem[];
  isVisible: boolean;
  /** Time to clear `isVisible`: something was chosen, or the user wants none of it. */
  onClose: () => void;
  /** The sheet is gone. Act on the choice here: it is an item's key, or "none". */
  onHide?: (selection: string) => void;
  testID?: string;
};

/** Phones can't open a camera or another sheet in the very moment in which this one goes away. */
const REST_AFTER_HIDING = 100;

/** A sheet of things to do. */
export const ActionSheetModal = ({items, isVisible, onClose, onHide, testID}: ActionSheetModalProps) => {
  const selection = useRef('');
  const later = useLater();

  const close = (key: string) => {
    selection.current = key;
    onClose();
  };

  return (
    <Sheet
      isVisible={isVisible}
      onClose={() => close('none')}
      onHidden={() => later(() => onHide?.(selection.current), REST_AFTER_HIDING)}
      testID={testID}
      style={styles.sheet}
    >
      {items.map(({key, title, icon}) => (
        <Button
          key={key}
          title={title}
          icon={icon}
          iconStyle={styles.icon}
          style={styles.item}
          titleStyle={styles.title}
          testID={testID && `${testID}.${key}`}
          onPress={() => close(key)}
        />
      ))}
    </Sheet>
  );
};

const styles = StyleSheet.create({
  sheet: {alignItems: 'stretch', paddingTop: 12, paddingBottom: 4},
  item: {justifyContent: 'flex-start', borderRadius: 0, marginBottom: 8},
  icon: {width: 28, height: 28},
  title: {color: AppConfig.colors.primaryText},
});
