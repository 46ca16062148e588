import {StyleSheet, View, type StyleProp, type TextStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {PlaceMap} from '#/platform/map';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

type MapRowProps = {
  latitude?: string | number | null;
  longitude?: string | number | null;
  /** Shown on top of the map. */
  address?: string;
  /** Heading above the map. */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
  testID?: string;
};

/** 0 is a valid coordinate, and sites send coordinates as text or number. */
const isDegree = (value?: string | number | null) => value !== '' && value != null && !Number.isNaN(Number(value));

const checkProps = ({latitude, longitude}: MapRowProps) => isDegree(latitude) && isDegree(longitude);

/** A static map of a place. */
export const MapRow = (props: MapRowProps) => {
  if (!checkProps(props)) return null;
  const {latitude, longitude, address, title, titleStyle, onPress, testID} = props;
  return (
    <Touchable
      onPress={onPress}
      testID={testID}
      accessibilityLabel={[title, address].filter(Boolean).join(', ') || t('contacts.organization.mapTitle')}
    >
      {!!title && <Text style={[styles.title, titleStyle]}>{title}</Text>}
      <View style={styles.map} pointerEvents="none">
        <PlaceMap
          marker={{latitude: Number(latitude), longitude: Number(longitude)}}
          icon={<Icons.CheckIn />}
          latitudeSpan={0.009}
          isStatic
        />
        {!!address && (
          <View style={styles.address}>
            <Text style={styles.addressText}>{address}</Text>
          </View>
        )}
      </View>
    </Touchable>
  );
};

MapRow.checkProps = checkProps;

const {colors} = AppConfig;

const styles = StyleSheet.create({
  title: {fontSize: 17, color: colors.title, marginVertical: 16, marginLeft: 16},
  map: {height: 240, overflow: 'hidden'},
  address: {
    position: 'absolute',
    left: 16,
    right: 16,
    bottom: 16,
    // Above the map's own layers in browsers.
    zIndex: 1000,
    padding: 16,
    backgroundColor: colors.background,
    borderWidth: 1,
    borderColor: colors.sectionBorder,
  },
  addressText: {fontSize: 15, lineHeight: 19, color: colors.primaryText},
});
