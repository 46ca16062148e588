import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {Text} from '#/ui-kit/Text';

import {Chip} from './Chip';

type RoundButtonItemProps<Id> = {
  id?: Id;
  title?: string;
  selected?: boolean;
  /** Removes the item. If given, the chip can be pressed and shows a clear icon. */
  onPress?: (id: Id) => void;
  /** Shown before the title. */
  picture?: ReactNode;
  testID?: string;
};

/** A chosen item, as a chip. */
export const RoundButtonItem = <Id,>({id, title, selected, onPress, picture, testID}: RoundButtonItemProps<Id>) => {
  if (!title) return null;
  return (
    <Chip
      selected={selected}
      accessibilityLabel={onPress && `${t('common.clear')}: ${title}`}
      onPress={onPress && (() => onPress(id as Id))}
      testID={testID}
    >
      {picture}
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {onPress ? <Icons.ClearGray /> : null}
    </Chip>
  );
};

const styles = StyleSheet.create({
  title: {maxWidth: 140, marginHorizontal: 8, fontSize: 14, color: AppConfig.colors.primaryText},
});
