import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {t} from '#/core/i18n/t';
import {Icons, type IconName} from '#/icons/Icons';
import {dialogs} from '#/platform/dialogs';
import {ActionSheetModal} from '#/ui-kit/ActionSheetModal';
import {Touchable} from '#/ui-kit/Touchable';

export type RowMenuItem = {
  key: string;
  title: string;
  icon: IconName;
  onPress: () => void;
  /** Asked first, with Cancel beside the item's own title. */
  question?: {title: string; message?: string};
  testID?: string;
};

type RowMenuProps = {
  /** What the row is called, for screen readers. */
  name: string;
  /** Those that the user may choose. Without any there is nothing to see. */
  items: RowMenuItem[];
  testID: string;
  buttonTestID?: string;
};

/** Dots at the end of a row. They open a sheet of things to do with it. */
export const RowMenu = ({name, items, testID, buttonTestID = `${testID}.button`}: RowMenuProps) => {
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
        testID={buttonTestID}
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
