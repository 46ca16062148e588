import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {isSet, type AnyRecord, type Id} from '#/core/utils/values';
import {DetailRow} from '#/ui-kit/rows/DetailRow';
import {Text} from '#/ui-kit/Text';

import {linkKind, type LinkType} from './linkKinds';
import {openAddress} from './openAddress';

type LinkRowProps = {
  /** The e-mail address, phone number or web address. */
  url?: string;
  type?: LinkType;
  title?: string;
  /** The kind of entry, such as Home or Mobile. */
  subtitle?: string;
  /** Set by lists on their first row. The texts of the other rows are aligned with it. */
  displayIcon?: boolean;
  /** The server's flag for the primary entry. */
  isPrimary?: Id;
  /** Extension of a phone number: shown, not dialled. */
  phoneExt?: string;
  showEditButton?: boolean;
  onEditPress?: (row: AnyRecord) => void;
  /** Explains the primary entry and offers "Make primary" on the others. */
  showAdditionalInfo?: boolean;
  onMakePrimary?: (row: AnyRecord) => void;
  showSeparator?: boolean;
  testID?: string;
  /** All other props are passed to `onEditPress` and `onMakePrimary` as part of `row`. */
  [data: string]: unknown;
};

const checkProps = ({url, type, title}: LinkRowProps) => Boolean(url && type && title);

/** An e-mail address, phone number or web address, which a press opens in the phone's own app for it. */
export const LinkRow = (props: LinkRowProps) => {
  if (!checkProps(props)) return null;
  const {url = '', type = '', title = '', phoneExt, isPrimary, showAdditionalInfo, onMakePrimary} = props;
  const {icon, prefix} = linkKind(type);
  const extension = type === 'phone' && phoneExt ? `${t('linkRow.phoneExtension')}. ${phoneExt}` : '';
  const isPrimaryEntry = isSet(isPrimary);
  const copy = () => QuilleryUtils.getObjWithoutFunc(props);

  return (
    <DetailRow
      icon={props.displayIcon ? icon : undefined}
      isIndented
      subtitle={props.subtitle}
      isPrimary={isPrimaryEntry}
      note={showAdditionalInfo && isPrimaryEntry ? t('linkRow.primaryItemDescription') : undefined}
      label={[title, extension, props.subtitle].filter(Boolean).join(', ')}
      onPress={() => void openAddress(prefix + url)}
      onEditPress={props.showEditButton ? () => props.onEditPress?.(copy()) : undefined}
      onMakePrimary={showAdditionalInfo && !isPrimaryEntry && onMakePrimary ? () => onMakePrimary(copy()) : undefined}
      showSeparator={props.showSeparator}
      testID={props.testID}
      editTestID={props.testID && `${props.testID}.editButton`}
    >
      <View style={styles.firstLine}>
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
        {!!extension && <Text style={styles.extension}>{extension}</Text>}
      </View>
    </DetailRow>
  );
};

LinkRow.checkProps = checkProps;

const {colors} = AppConfig;

const styles = StyleSheet.create({
  firstLine: {flexDirection: 'row'},
  title: {fontSize: 15, color: colors.link, flexShrink: 1},
  extension: {fontSize: 15, color: colors.link, marginLeft: 8},
});
