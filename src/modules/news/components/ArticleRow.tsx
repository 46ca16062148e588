import {StyleSheet, View} from 'react-native';

import {isAbsolute} from '#/core/api/http';
import {AppConfig} from '#/core/config/AppConfig';
import {calendarDate} from '#/core/i18n/calendarDate';
import {openAddress} from '#/ui-kit/contact/openAddress';
import {useClock} from '#/ui-kit/dates/useToday';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';
import {WebImage} from '#/ui-kit/WebImage';

import {parseDate} from '../feed/parseDate';
import type {Article} from '../types';

type ArticleRowProps = {article: Article; isFirst: boolean};

/** An article of the feed; a press opens its page in the phone's browser. */
export const ArticleRow = ({article, isFirst}: ArticleRowProps) => {
  const {title, category, description, author, published, link, picture} = article;
  const date = useClock(() => calendarDate(parseDate(published)));
  // Only web addresses: the feed may contain links that run a script or open a file.
  const open = isAbsolute(link) ? () => void openAddress(link) : undefined;

  return (
    <Touchable
      onPress={open}
      accessibilityRole={open && 'link'}
      testID="news.item"
      style={[styles.row, !isFirst && styles.line]}
    >
      <View style={styles.texts}>
        {title ? <Text style={styles.title}>{title}</Text> : null}
        {category ? <Text style={styles.category}>{category}</Text> : null}
        {description ? (
          <Text numberOfLines={2} style={styles.description}>
            {description}
          </Text>
        ) : null}
        {date || author ? (
          <Text numberOfLines={1} style={styles.date}>
            {date}
            {author ? <Text style={styles.author}>{date ? ` ∙ ${author}` : author}</Text> : null}
          </Text>
        ) : null}
      </View>
      {picture ? <WebImage source={{uri: picture}} style={styles.pictureBox} imageStyle={styles.picture} /> : null}
    </Touchable>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  row: {flexDirection: 'row', marginLeft: 16, paddingRight: 16, paddingVertical: 8},
  line: {borderTopWidth: 1, borderTopColor: colors.topTabLine},
  texts: {flex: 1},
  title: {marginBottom: 6, fontFamily: fonts.family, fontSize: 15, color: colors.primaryText},
  category: {marginBottom: 6, fontSize: 12, color: colors.textFieldLabel},
  description: {marginBottom: 6, fontFamily: fonts.family, fontSize: 13, color: colors.textFieldLabel},
  date: {fontFamily: fonts.family, fontSize: 13, color: colors.textFieldLabel},
  author: {fontSize: 12, color: colors.textFieldLabel},
  pictureBox: {marginLeft: 12},
  picture: {width: 78, height: 78, borderRadius: 6},
});
