import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useAppSelector} from '#/core/store/useAppSelector';
import {RangeSlider} from '#/ui-kit/inputs/RangeSlider';
import {Text} from '#/ui-kit/Text';

import {useCurrencySign} from './useCurrencySign';

type Range = {startPrice: number; endPrice: number};

/** The filter's range of amounts. Up to the largest one there is no upper limit, so that later ones match, too. */
export const AmountRange = ({range, onChange}: {range: Range; onChange: (range: Range) => void}) => {
  const largest = useAppSelector(({contributions}) => Math.ceil(contributions.maxTotalAmount) || 1);
  const sign = useCurrencySign();
  const high = range.endPrice < 0 ? largest : range.endPrice;
  const title = t('contributions.filter.contributionAmounts');
  return (
    <View style={styles.range}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.values}>
        <Text style={styles.value}>{sign + range.startPrice}</Text>
        <Text style={styles.value}>{sign + high}</Text>
      </View>
      <RangeSlider
        low={range.startPrice}
        high={high}
        max={largest}
        onValueChanged={(startPrice, endPrice, byUser) =>
          byUser && onChange({startPrice, endPrice: endPrice >= largest ? -1 : endPrice})
        }
        accessibilityLabel={title}
        testID="ContributionFilter.amounts"
      />
    </View>
  );
};

const {colors} = AppConfig;
const styles = StyleSheet.create({
  range: {paddingHorizontal: 16, paddingBottom: 16},
  title: {marginTop: 22, marginBottom: 5, fontSize: 14, lineHeight: 24, color: colors.textFieldLabel},
  values: {flexDirection: 'row', justifyContent: 'space-between'},
  value: {fontSize: 24, color: colors.primaryText},
});
