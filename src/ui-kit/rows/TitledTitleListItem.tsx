import {StyleSheet, View, type ViewProps} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Text} from '#/ui-kit/Text';
import {toCapitals} from '#/ui-kit/toCapitals';

type TitledTitleListItemProps = ViewProps & {value?: string | null};

/** A small caption in capitals. */
export const TitledTitleListItem = ({value, ...props}: TitledTitleListItemProps) => (
  <View {...props}>
    <Text style={styles.caption}>{toCapitals(value)}</Text>
  </View>
);

const styles = StyleSheet.create({caption: {fontSize: 10, lineHeight: 13, color: AppConfig.colors.textFieldLabel}});
