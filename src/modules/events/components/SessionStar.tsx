import type {StyleProp, ViewStyle} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {isSet} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {Touchable} from '#/ui-kit/Touchable';

import {Actions} from '../actions';
import type {EventSession} from '../types';

type SessionStarProps = {
  session: EventSession;
  /** Colour of a favourite's star. */
  colour?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
};

/** Adds a session to the favourites, or removes it. */
export const SessionStar = ({session, colour = AppConfig.colors.link, size, style}: SessionStarProps) => {
  const dispatch = useDispatch();
  const isFavourite = isSet(session.is_favourite);
  return (
    <Touchable
      onPress={() => dispatch(Actions.updateSessionRequest(session.id, isFavourite ? 0 : 1))}
      accessibilityRole="checkbox"
      accessibilityLabel={`${t('ui.favourites')}: ${session.title ?? ''}`}
      aria-checked={isFavourite}
      borderless
      hitSlop={10}
      style={style}
      testID={`SessionStar.${session.id}`}
    >
      <Icons.LargeFavourite filled={isFavourite} fill={isFavourite ? colour : GREY} size={size} />
    </Touchable>
  );
};

const GREY = 'rgb(145,157,181)';
