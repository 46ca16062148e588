import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {isSet, type AnyRecord, type Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {DetailRow} from '#/ui-kit/rows/DetailRow';
import {Text} from '#/ui-kit/Text';

type GeoCodeAddress = {geo_code_1?: string | number | null; geo_code_2?: string | number | null};

type LocationRowProps = {
  /** The address as a single text. */
  location?: string;
  /** The kind of address, such as Home or Work. */
  subtitle?: string;
  /** The server's flag for the primary address. */
  isPrimary?: Id;
  /** Set by lists on their first row. */
  displayIcon?: boolean;
  /** Latitude and longitude. If both are given, a press opens the map. */
  geoCodeAddress?: GeoCodeAddress | null;
  /** The screen that the map is pushed from. */
  componentId?: PageId;
  showEditButton?: boolean;
  onEditPress?: (row: AnyRecord) => void;
  /** Offers "Make primary" on the rows without an icon. */
  showAdditionalInfo?: boolean;
  onMakePrimary?: (row: AnyRecord) => void;
  showSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** All other props are passed to `onEditPress` and `onMakePrimary` as part of `row`. */
  [data: string]: unknown;
};

/** A postal address. If its coordinates are known, it opens the map. */
export const LocationRow = (props: LocationRowProps) => {
  const {location = '', subtitle, geoCodeAddress, componentId = '', displayIcon, onMakePrimary} = props;
  const {geo_code_1: latitude, geo_code_2: longitude} = geoCodeAddress ?? {};
  const copy = () => QuilleryUtils.getObjWithoutFunc(props);

  const openMap = () =>
    void NavigationService.pushScreen(componentId, 'global.FullscreenMap', {
      passProps: {latitude, longitude, markerTitle: location, markerDescription: location},
    });

  return (
    <DetailRow
      icon={displayIcon ? Icons.Location : undefined}
      subtitle={subtitle}
      isPrimary={isSet(props.isPrimary)}
      label={[location, subtitle].filter(Boolean).join(', ')}
      onPress={latitude && longitude ? openMap : undefined}
      onEditPress={props.showEditButton ? () => props.onEditPress?.(copy()) : undefined}
      onMakePrimary={
        props.showAdditionalInfo && onMakePrimary && !displayIcon ? () => onMakePrimary(copy()) : undefined
      }
      showSeparator={props.showSeparator}
      style={props.style}
      testID={props.testID}
      editTestID="LocationRow.editButton"
    >
      <Text style={styles.location}>{location}</Text>
    </DetailRow>
  );
};

const styles = StyleSheet.create({
  location: {fontSize: 15, color: AppConfig.colors.primaryText},
});
