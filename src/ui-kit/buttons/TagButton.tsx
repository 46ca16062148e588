import {StyleSheet, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {PressArea} from '#/ui-kit/PressArea';
import {Text} from '#/ui-kit/Text';

import {Chip} from './Chip';

type TagButtonProps = {
  /** Passed to `onPress` by the clear icon. */
  itemId?: any;
  /** Passed to `onPress` by a press on the chip. */
  itemName?: any;
  itemLabel?: string;
  selected?: boolean;
  /** Whether only one chip of the group can be selected. */
  isRadio?: boolean;
  /** Show a clear icon, which is then the only pressable part. */
  clearButton?: boolean;
  onPress?: (item: any) => void;
  styles?: {containerStyles?: StyleProp<ViewStyle>; tagTextButtonStyles?: StyleProp<TextStyle>};
};

/** A tag or criterion, as a chip that can be selected, or removed with its clear icon. */
export const TagButton = (props: TagButtonProps) => {
  const {itemId, itemName, itemLabel, selected, isRadio, clearButton, onPress, styles: own} = props;
  return (
    <Chip
      selected={selected}
      choice={isRadio ? 'radio' : 'checkbox'}
      onPress={clearButton || !onPress ? undefined : () => onPress(itemName)}
      style={own?.containerStyles}
    >
      <Text numberOfLines={1} style={[styles.label, selected && styles.selectedLabel, own?.tagTextButtonStyles]}>
        {itemLabel}
      </Text>
      {clearButton ? (
        <PressArea
          accessibilityLabel={`${t('common.clear')}: ${itemLabel}`}
          hitSlop={14}
          onPress={() => onPress?.(itemId)}
          style={styles.clear}
        >
          <Icons.ClearGray />
        </PressArea>
      ) : null}
    </Chip>
  );
};

const {colors} = AppConfig;
const styles = StyleSheet.create({
  label: {flexShrink: 1, fontSize: 14, color: colors.textFieldLabel},
  selectedLabel: {color: colors.primaryText},
  clear: {marginLeft: 8},
});
