import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import {usePermission} from '#/core/store/permissions';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {pillStyles, SearchPill} from './SearchPill';

/** Looks like a search field and opens the contact search. */
export const SearchButton = () =>
  usePermission('contact.view.my') && (
    <Touchable
      onPress={() => void NavigationService.showModal('search.SearchModal')}
      accessibilityLabel={t('search.findContact')}
      testID="NavBarSearchButton"
      style={styles.area}
    >
      <SearchPill>
        <Text numberOfLines={1} style={pillStyles.text}>
          {t('search.findContact')}
        </Text>
      </SearchPill>
    </Touchable>
  );

/** The search button in a band below a top bar, styled as a part of it. */
export const SearchBand = () => (
  <View style={styles.band}>
    <SearchButton />
  </View>
);

const styles = StyleSheet.create({
  area: {flex: 1, height: 44, flexDirection: 'row', alignItems: 'center'},
  band: {flexDirection: 'row', paddingHorizontal: 16, paddingBottom: 4, backgroundColor: AppConfig.colors.main},
});
