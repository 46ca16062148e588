import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Text} from '#/ui-kit/Text';

import {TitledListItem} from './TitledListItem';
import {TitledTitleListItem} from './TitledTitleListItem';

type LinkedItem = {id: string | number; label: string};

type LinkListItemProps = {title?: string; value?: LinkedItem | LinkedItem[]};

/** The names of related records under a caption, a line each. */
export const LinkListItem = ({title, value = []}: LinkListItemProps) => (
  <TitledListItem>
    <TitledTitleListItem value={title} />
    {[value].flat().map(({id, label}) => (
      <Text key={id} style={styles.label}>
        {label}
      </Text>
    ))}
  </TitledListItem>
);

const styles = StyleSheet.create({label: {fontSize: 15, lineHeight: 19, color: AppConfig.colors.link}});
