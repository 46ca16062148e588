import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Icons, type IconComponent} from '#/icons/Icons';
import {TwoColumnsRow} from '#/ui-kit/rows/TwoColumnsRow';
import {PriorityDot} from '#/ui-kit/status/PriorityDot';
import {Text} from '#/ui-kit/Text';

import type {Case} from '../types';

/** Icons by status name. Two of the statuses only exist on Ukrainian sites. */
const ICONS: Record<string, IconComponent | undefined> = {
  Urgent: Icons.StatusPlanned,
  Open: Icons.StatusInProgress,
  Скасовано: Icons.StatusCancelled,
  Closed: Icons.StatusDone,
  Протерміновано: Icons.StatusOverdue,
};

export const CaseStatusRow = ({item}: {item: Case}) => {
  const name = item['status_id.name'];
  // List rows lack the name. Space for the icon is reserved until the case is fetched.
  const Icon = name === undefined ? undefined : (ICONS[name] ?? Icons.StatusOther);
  return <MarkedRow title={t('cases.details.status')} mark={Icon && <Icon />} text={item['status_id.label']} />;
};

export const CasePriorityRow = ({item}: {item: Case}) => (
  <MarkedRow
    title={t('cases.details.priority')}
    mark={<PriorityDot name={item['priority_id.name']} />}
    text={item['priority_id.label']}
  />
);

const MarkedRow = ({title, mark, text}: {title: string; mark: ReactNode; text?: string}) => (
  <TwoColumnsRow title={title}>
    <View style={styles.value}>
      <View style={styles.mark}>{mark}</View>
      <Text style={styles.text}>{text}</Text>
    </View>
  </TwoColumnsRow>
);

const styles = StyleSheet.create({
  value: {minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 16},
  mark: {width: 22},
  text: {flex: 1, fontSize: AppConfig.fonts.listItemName, color: AppConfig.colors.primaryText},
});
