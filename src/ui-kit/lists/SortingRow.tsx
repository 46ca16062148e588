import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {SelectItemModal, type SelectItem} from '#/ui-kit/inputs/SelectItemModal';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {SortIcon} from './SortIcon';

type SortingRowProps = {
  /** Sort orders of the list. `value` is the server's text, such as "start_date desc". */
  items: SelectItem[];
  selectedValue?: string;
  modalTitle?: string;
  onApply: (value: string) => void;
};

/** Shows the sort order above a list and lets the user change it. */
export const SortingRow = ({items, selectedValue, modalTitle, onApply}: SortingRowProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const {value, label} = items.find((item) => item.value === selectedValue) ?? {value: '', label: ''};
  const title = `${t('common.sortLabel')}: `;

  return (
    <>
      <Touchable
        onPress={() => setIsOpen(true)}
        testID="SortingRow"
        accessibilityLabel={title + label}
        style={styles.row}
      >
        <Text style={styles.title}>
          {title}
          <Text style={styles.label}>{label}</Text>
        </Text>
        <SortIcon />
      </Touchable>
      <SelectItemModal
        items={items}
        selectedValue={value}
        title={modalTitle}
        applyButtonTitle={t('common.change')}
        isVisible={isOpen}
        onApplyPress={(chosen) => {
          setIsOpen(false);
          onApply(chosen);
        }}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
};

const {colors, fonts} = AppConfig;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.listItemSeparator,
  },
  title: {flex: 1, color: colors.textFieldLabel},
  label: {fontFamily: fonts.semiBold, fontWeight: 'bold', color: colors.primaryText},
});
