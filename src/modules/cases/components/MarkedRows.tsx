import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Icons, type IconComponent} from '#/icons/Icons';
import {Text} from '#/ui-kit/Text';
import {TwoColumnsRow} from '#/ui-kit/TwoColumnsRow';

import type {Case} from '../types';

/** By the status' name. Ukrainian sites have two of their own. */
const ICONS: Record<string, IconComponent | undefined> = {
  Urgent: Icons.StatusPlanned,
  Open: Icons.StatusInProgress,
  Скасовано: Icons.StatusCancelled,
  Closed: Icons.StatusDone,
  Протерміновано: Icons.StatusOverdue,
};

export const CaseStatusRow = ({item}: {item: Case}) => {
  const name = item['status_id.name'];
  const Icon = name === undefined ? undefined : (ICONS[name] ?? Icons.StatusOther);
  return (
    <TwoColumnsRow title={t('cases.details.status')} testID="CaseDetails.status">
      <View style={styles.status}>
        {/* A list's row doesn't tell the name: its room is kept until the case is read. */}
        <View style={styles.icon}>{Icon && <Icon />}</View>
        <Text style={styles.label}>{item['status_id.label']}</Text>
      </View>
    </TwoColumnsRow>
  );
};

const styles = StyleSheet.create({
  status: {minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 16},
  icon: {width: 22},
  label: {flex: 1, fontSize: AppConfig.fonts.listItemName, color: AppConfig.colors.primaryText},
});
