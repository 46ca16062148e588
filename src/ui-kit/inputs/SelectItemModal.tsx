import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import type {TrackedAction} from '#/core/store/requestActions';
import {sameId, type Id} from '#/core/utils/values';
import {BorderButton} from '#/ui-kit/buttons/BorderButton';
import {Button} from '#/ui-kit/buttons/Button';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {Sheet} from '#/ui-kit/sheets/Sheet';
import {FetchStatus} from '#/ui-kit/status/FetchStatus';
import {useChoices} from '#/ui-kit/status/useChoices';
import {Text} from '#/ui-kit/Text';

import {RadioButtonRow} from './RadioButtonRow';

export type SelectItem = {id?: Id; value: any; label: string};

type SelectItemModalProps = {
  items: SelectItem[] | Record<string, SelectItem>;
  /** Fetches the items. Only sent if there are none when the sheet opens. */
  request?: TrackedAction;
  selectedValue?: any;
  title?: string;
  applyButtonTitle?: string;
  isVisible: boolean;
  onApplyPress: (value: any) => void;
  onClose: () => void;
  testID?: string;
};

/** A sheet to choose one of several items. The choice has no effect until it is applied. */
export const SelectItemModal = (props: SelectItemModalProps) => {
  const {items, request, selectedValue, title, applyButtonTitle, isVisible, onApplyPress, onClose, testID} = props;
  const [chosen, setChosen] = useState(selectedValue);
  const [wasVisible, setWasVisible] = useState(isVisible);

  // Each time the sheet opens, it starts with `selectedValue`: a choice that wasn't applied is discarded.
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    if (isVisible) setChosen(selectedValue);
  }

  const apply = () => {
    onApplyPress(chosen);
    onClose();
  };

  return (
    <Sheet isVisible={isVisible} onClose={onClose} label={title} testID={testID}>
      <View style={styles.header}>
        <Text style={styles.title} numberOfLines={1} accessibilityRole="header">
          {title}
        </Text>
      </View>
      {request && !Object.keys(items).length && <MissingItems request={request} />}
      <ScrollView style={styles.list}>
        {Object.values(items).map(({id, value, label}) => (
          <RadioButtonRow
            key={id ?? value}
            id={value}
            title={label}
            checked={sameId(value, chosen)}
            onPress={setChosen}
          />
        ))}
      </ScrollView>
      <ListItemSeparator kind="long" />
      <View style={styles.buttons}>
        <BorderButton
          title={t('common.cancel')}
          onPress={onClose}
          style={styles.cancel}
          testID={testID && `${testID}.cancelButton`}
        />
        {Object.values(items).some(({value}) => value && sameId(value, chosen)) && (
          <Button
            primary
            title={applyButtonTitle}
            onPress={apply}
            style={styles.apply}
            titleStyle={styles.applyTitle}
            testID={testID && `${testID}.changeButton`}
          />
        )}
      </View>
    </Sheet>
  );
};

const MissingItems = ({request}: {request: TrackedAction}) => (
  <FetchStatus requests={[useChoices(request)]}>{null}</FetchStatus>
);

const {colors, fonts} = AppConfig;

const styles = StyleSheet.create({
  header: {height: 36, justifyContent: 'center', marginHorizontal: 16, marginTop: 8},
  title: {fontFamily: fonts.semiBold, fontWeight: 'bold', fontSize: 17, color: colors.primaryText},
  list: {flexGrow: 0, flexShrink: 1},
  buttons: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  cancel: {flex: 1, margin: 10, height: 48},
  apply: {flex: 1, marginRight: 10, marginVertical: 10},
  applyTitle: {fontFamily: fonts.semiBold, fontSize: 17},
});
