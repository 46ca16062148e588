import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {Text} from '#/ui-kit/Text';

type TextRowProps = {
  children?: ReactNode;
  separator?: boolean;
};

export const TextRow = ({children, separator = false}: TextRowProps) => (
  <>
    <View style={styles.row}>
      <Text style={styles.text}>{children}</Text>
    </View>
    {separator ? <ListItemSeparator /> : null}
  </>
);

const styles = StyleSheet.create({
  row: {minHeight: 48, paddingHorizontal: 16, paddingVertical: 8, justifyContent: 'center'},
  text: {fontSize: 15, color: AppConfig.colors.primaryText},
});
