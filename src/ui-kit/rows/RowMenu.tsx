import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {t} from '#/core/i18n/t';
import {Icons, type IconName} from '#/icons/Icons';
import {dialogs} from '#/platform/dialogs';
import {ActionSheetModal} from '#/ui-kit/sheets/ActionSheetModal';
import {Touchable} from '#/ui-kit/Touchable';

export type RowMenuItem = {
  key: string;
  title: string;
  icon: IconName;
  onPress: () => void;
  /** Ask for confirmation first. The buttons are Cancel and the item's title. */
  question?: {title: string; message?: string};
  testID?: string;
};

type RowMenuProps = {
  /** The row's name for screen readers. */
  name: string;
  /** The actions that the user may choose. If there are none, nothing is rendered. */
  items: RowMenuItem[];
  testID: string;
  buttonTestID?: string;
};

/** A button with dots at the end of a row, which opens a sheet with actions for it. */
export const RowMenu = ({name, items, testID, buttonTestID}: RowMenuProps) => {
  const [isOpen, setIsOpen] = useState(false);
  if (!items.length) return null;

  const act = (selection: string) => {
    const item = items.find(({key}) => key === selection);
    if (!item?.question) return item?.onPress();
    dialogs.alert(item.question.title, item.question.message, [
      {text: t('common.cancel'), style: 'cancel'},
      {text: item.title, style: 'destructive', onPress: item.onPress},
    ]);
  };

  return (
    <>
      <Touchable
        borderless
        onPress={() => setIsOpen(true)}
        accessibilityLabel={`${t('tabs.more')}: ${name}`}
        testID={buttonTestID ?? `${testID}.button`}
        style={styles.dots}
      >
        <Icons.DotsGray />
      </Touchable>
      <ActionSheetModal
        items={items.map(({icon, ...item}) => ({...item, icon: Icons[icon]}))}
        isVisible={isOpen}
        onClose={() => setIsOpen(false)}
        onHide={act}
        testID={testID}
      />
    </>
  );
};

const styles = StyleSheet.create({dots: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'}});
