import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Text} from '#/ui-kit/Text';

import {TitledListItem} from './TitledListItem';
import {TitledTitleListItem} from './TitledTitleListItem';

type TextListItemProps = {title?: string; value?: string};

/** A text under its caption. */
export const TextListItem = ({title, value}: TextListItemProps) => (
  <TitledListItem>
    <TitledTitleListItem value={title} />
    <Text style={styles.value}>{value}</Text>
  </TitledListItem>
);

const styles = StyleSheet.create({value: {fontSize: 15, lineHeight: 19, color: AppConfig.colors.primaryText}});
