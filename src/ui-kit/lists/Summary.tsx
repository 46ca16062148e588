import {useState, type ReactNode} from 'react';
import {StyleSheet, View, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {DateUtils} from '#/core/utils/DateUtils';
import {Icons} from '#/icons/Icons';
import {ClockText} from '#/ui-kit/dates/ClockText';
import {useToday} from '#/ui-kit/dates/useToday';
import {RetryRow} from '#/ui-kit/rows/RetryRow';
import {ActivityIndicator} from '#/ui-kit/status/ActivityIndicator';
import type {FetchState} from '#/ui-kit/status/FetchStatus';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {ListItemSeparator} from './ListItemSeparator';

type SummaryValue = {
  text: string | number;
  /** Makes the value a link, with a capital letter at the start of each word. */
  onPress?: () => void;
};

/** A caption with its values below. */
type SummaryCell = {caption: string; values: SummaryValue[]};

/** In milliseconds, 0 if no date is set. */
type Days = {
  startDate?: number;
  endDate?: number;
  /** Whether only the current year is counted. */
  dateType?: boolean;
};

type SummaryProps = {
  /** The period that the numbers are limited to. */
  days?: Days;
  /** Cells of the table, two per line. */
  cells: SummaryCell[];
  /** The last line of the table: the caption at the left, the value beside it. */
  total?: {caption: string; value: string | number};
  /** Charts below the table. */
  children?: ReactNode;
  /** The state of the request for the numbers. */
  request?: FetchState;
  testID?: string;
};

/** A summary of the numbers above a dashboard's list. It is collapsed until the user opens it. */
export const Summary = ({days = {}, cells, total, children, request, testID = 'Summary'}: SummaryProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const hasLinks = cells.some(({values}) => values.some(({onPress}) => onPress));
  const lines = Array.from({length: Math.ceil(cells.length / 2)}, (_, i) => cells.slice(2 * i, 2 * i + 2));

  return (
    <View testID={testID}>
      <Touchable
        testID={`${testID}.toggle`}
        accessibilityRole="button"
        aria-expanded={isOpen}
        nextPressDelay={0}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.bar}
      >
        <Text style={styles.title}>{t('contributions.contributionsScreen.header.summary')}</Text>
        {isOpen && request?.isFetching && <ActivityIndicator size={24} />}
        <View style={isOpen ? styles.up : styles.down}>
          <Icons.ArrowRight stroke={colors.link} />
        </View>
      </Touchable>
      <Period {...days} />
      {isOpen && (
        <>
          {request?.hasFailed && <RetryRow onPress={request.refetch} testID={`${testID}.retryButton`} />}
          {lines.map((line, index) => (
            <View key={index}>
              {index > 0 && <ListItemSeparator kind="long" />}
              <View style={styles.cells}>
                {line.map((cell) => (
                  <Text key={cell.caption} style={styles.caption}>
                    {cell.caption}
                  </Text>
                ))}
              </View>
              <ListItemSeparator kind="centered" />
              <View style={styles.cells}>
                {line.map((cell) => (
                  <Values key={cell.caption} {...cell} lineStyle={hasLinks ? styles.linkLine : styles.line} />
                ))}
              </View>
            </View>
          ))}
          {total && (
            <>
              <ListItemSeparator kind="centered" />
              <View style={styles.cells}>
                <Text style={styles.caption}>{total.caption}</Text>
                <Text style={[styles.column, styles.value, styles.total]}>{total.value}</Text>
              </View>
            </>
          )}
          {children}
        </>
      )}
    </View>
  );
};

/** Shows the period of the numbers, as the filter may have been set long ago or on another contact's list. */
const Period = ({startDate, endDate, dateType}: Days) => {
  const today = useToday();
  const words = [
    dateType && today.slice(0, 4),
    startDate && `${t('events.filter.startDate')}: ${DateUtils.formatDate(startDate, 'L')}`,
    endDate && `${t('events.filter.endDate')}: ${DateUtils.formatDate(endDate, 'L')}`,
  ].filter(Boolean);
  return words.length > 0 && <ClockText text={words.join(', ')} style={styles.days} testID="Summary.days" />;
};

const Values = ({caption, values, lineStyle}: SummaryCell & {lineStyle: ViewStyle}) => (
  <View style={styles.column}>
    {values.map(({text, onPress}) => (
      <Touchable
        key={text}
        accessibilityRole="link"
        accessibilityLabel={`${caption}: ${text}`}
        onPress={onPress}
        style={lineStyle}
      >
        <Text style={[styles.value, onPress && styles.link]}>{text}</Text>
      </Touchable>
    ))}
  </View>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  bar: {minHeight: 48, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center', gap: 8},
  title: {flex: 1, fontSize: fonts.regular, color: colors.main},
  down: {transform: [{rotate: '90deg'}]},
  up: {transform: [{rotate: '-90deg'}]},
  days: {paddingHorizontal: 16, paddingBottom: 12},
  cells: {flexDirection: 'row', paddingHorizontal: 16},
  column: {width: '50%'},
  caption: {
    width: '50%',
    paddingVertical: 8,
    paddingLeft: 8,
    textAlign: 'right',
    fontSize: 14,
    color: colors.textFieldLabel,
  },
  line: {minHeight: 32, justifyContent: 'center'},
  // High enough to be pressed. Used for all values if one is a link, so that they are aligned.
  linkLine: {minHeight: 44, justifyContent: 'center'},
  value: {textAlign: 'right', fontSize: fonts.regular, color: colors.primaryText},
  link: {textTransform: 'capitalize', color: colors.link},
  total: {paddingVertical: 8},
});
