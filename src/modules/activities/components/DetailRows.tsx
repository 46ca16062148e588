import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Icons, type IconComponent} from '#/icons/Icons';
import {TwoColumnsRow} from '#/ui-kit/rows/TwoColumnsRow';
import {PriorityDot} from '#/ui-kit/status/PriorityDot';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

/** Icons by status name. Two of the statuses only exist on Ukrainian sites. */
const STATUS_ICONS: Record<string, IconComponent | undefined> = {
  Completed: Icons.StatusDone,
  Scheduled: Icons.StatusPlanned,
  Cancelled: Icons.StatusCancelled,
  'В процесі': Icons.StatusInProgress,
  Протерміновано: Icons.StatusOverdue,
};

type StatusRowProps = {
  status?: string;
  /** The status' name. */
  statusId?: string;
  actionTitle?: string;
  /** Without it the status can't be changed. */
  onPress?: () => void;
};

export const StatusRow = ({status, statusId = '', actionTitle, onPress}: StatusRowProps) => {
  const Icon = STATUS_ICONS[statusId];
  return (
    <TwoColumnsRow testID="StatusRow" title={t('cases.details.status')}>
      <View style={styles.value}>
        {Icon && <Icon />}
        <Text style={[styles.text, styles.status]} testID="StatusRow.title">
          {status}
        </Text>
        {onPress && (
          <Touchable
            onPress={onPress}
            hitSlop={14}
            accessibilityLabel={`${actionTitle}: ${t('cases.details.status')}`}
            testID="StatusRow.actionsButton"
          >
            <Text style={styles.action}>{actionTitle}</Text>
          </Touchable>
        )}
      </View>
    </TwoColumnsRow>
  );
};

type PriorityRowProps = {
  priority?: string;
  /** The priority's name. */
  priorityId?: string;
};

export const PriorityRow = ({priority, priorityId}: PriorityRowProps) =>
  priorityId ? (
    <TwoColumnsRow testID="PriorityRow" title={t('cases.details.priority')}>
      <View style={styles.value}>
        <PriorityDot name={priorityId} />
        <Text style={styles.text} testID="PriorityRow.title">
          {priority}
        </Text>
      </View>
    </TwoColumnsRow>
  ) : null;

type EntityLinkRowProps = {title?: string; text?: string; onPress?: () => void; disabled?: boolean};

/** A link to the event or case that an activity belongs to. */
export const EntityLinkRow = ({title, text, onPress, disabled}: EntityLinkRowProps) =>
  text ? (
    <TwoColumnsRow testID="Activity.entityLink" title={title}>
      <Touchable onPress={disabled ? undefined : onPress} accessibilityRole="link" testID="Activity.entity">
        <Text style={[styles.text, styles.entity, !disabled && styles.link]}>{text}</Text>
      </Touchable>
    </TwoColumnsRow>
  ) : null;

const {colors} = AppConfig;
const styles = StyleSheet.create({
  value: {flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 14.5, marginRight: 16},
  text: {flexShrink: 1, fontSize: 15, color: colors.primaryText},
  status: {flex: 1},
  action: {fontSize: 12, color: colors.link},
  entity: {paddingVertical: 14.5, paddingRight: 16},
  link: {color: colors.link},
});
