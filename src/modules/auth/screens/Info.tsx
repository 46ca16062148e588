import {useEffect} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {Button} from '#/ui-kit/buttons/Button';
import {Text} from '#/ui-kit/Text';

import {Actions} from '../actions';

type InfoProps = {
  title: string;
  subTitle?: string;
  text: string;
  buttonTitle?: string;
  onPress?: () => void;
};

/** Shows information about the login that is too long for the form. */
export default function Info({title, subTitle, text, buttonTitle, onPress}: InfoProps) {
  const dispatch = useDispatch();
  useEffect(() => () => void dispatch(Actions.clearLoginErrors()), [dispatch]);
  return (
    <ScrollView contentContainerStyle={styles.page} alwaysBounceVertical={false}>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      {subTitle ? <Text style={styles.subTitle}>{subTitle}</Text> : null}
      <Text style={styles.text}>{text}</Text>
      {onPress && buttonTitle ? <Button primary title={buttonTitle} onPress={onPress} style={styles.button} /> : null}
    </ScrollView>
  );
}

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  page: {padding: 24},
  title: {textAlign: 'center', fontFamily: fonts.semiBold, fontSize: fonts.title, color: colors.title},
  subTitle: {marginTop: 8, textAlign: 'center', fontSize: fonts.regular, color: colors.subtitle},
  text: {marginTop: 16, fontSize: fonts.regular, lineHeight: 24, color: colors.primaryText},
  button: {marginTop: 32},
});
