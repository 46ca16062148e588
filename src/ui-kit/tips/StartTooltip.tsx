import {Image, StyleSheet, Text, View, type ViewStyle} from 'react-native';

import {ImageAssets} from '#/core/assets/ImageAssets';
import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {useWindowSize} from '#/platform/device';
import {Button} from '#/ui-kit/buttons/Button';
import {PressArea} from '#/ui-kit/PressArea';

export type TooltipStepName = 'first' | 'second' | 'last';

export type TooltipStep = {
  title?: string;
  subtitle?: string;
  /** Name of one of the app's own pictures. The last step shows none. */
  img?: string;
  /** Position of the arrow along the card's top edge, below the element that it explains. */
  arrowPosition?: Pick<ViewStyle, 'left' | 'right'>;
};

export type StartTooltipProps = {
  data: Record<TooltipStepName, TooltipStep>;
  tooltipStep: TooltipStepName;
  /** Goes to the next step. Called by a tap anywhere on the card. */
  onPress: () => void;
  skipFunc: () => void;
  /** Whether the last step has a Start button. */
  showStart?: boolean;
  testID?: string;
};

const stepNames: TooltipStepName[] = ['first', 'second', 'last'];
export const tipAfter = {first: 'second', second: 'last', last: null} as const;

/** A card that introduces a screen in three steps. The screen holds the step and decides when to close the card. */
export const StartTooltip = ({data, tooltipStep, onPress, skipFunc, showStart, testID}: StartTooltipProps) => {
  const {title, subtitle, img, arrowPosition} = data[tooltipStep];
  const isLast = tooltipStep === 'last';
  const isSmall = useWindowSize().width <= 320;
  const styles = isSmall ? smallStyles : largeStyles;
  const picture = isLast ? undefined : img;
  const arrow = ImageAssets.get('tooltipTopArrow');
  // The card's buttons do the same as a tap on it. If there are any, screen readers only see these, not the card.
  const hasButtons = !isLast || showStart;
  return (
    <PressArea
      testID={testID}
      feedback={false}
      {...(hasButtons && {accessible: false, accessibilityRole: undefined, tabIndex: -1})}
      onPress={() => onPress()}
      style={styles.card}
    >
      <View style={[styles.arrow, arrowPosition]}>
        {/* Unlike the card, the arrow has no shadow, so it needs an edge to be visible on a light page. */}
        <Image source={arrow} tintColor={colors.listItemDate} style={styles.arrowEdge} />
        <Image source={arrow} style={styles.arrowFace} />
      </View>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {subtitle ? <Text style={[styles.subtitle, !picture && styles.withoutPicture]}>{subtitle}</Text> : null}
      <View style={styles.middle}>
        {picture ? <Image source={ImageAssets.get(picture)} resizeMode="contain" style={styles.picture} /> : null}
      </View>
      {isLast && showStart ? (
        <Button
          testID="auth.tooltip.startButton"
          title={t('auth.tooltip.start')}
          titleStyle={styles.startTitle}
          hitSlop={{top: 4, bottom: 4}}
          style={styles.start}
          onPress={onPress}
        />
      ) : null}
      {isLast && isSmall ? null : (
        <View style={styles.marks}>
          {stepNames.map((name) => (
            <View key={name} style={[styles.mark, name === tooltipStep && styles.currentMark]} />
          ))}
        </View>
      )}
      {isLast ? null : (
        <>
          <Button
            testID="auth.tooltip.skipButton"
            title={t('auth.tooltip.skip')}
            style={[styles.corner, {left: 0}]}
            onPress={skipFunc}
          />
          <Button
            testID="auth.tooltip.nextButton"
            accessibilityLabel={t('petitions.petition.next')}
            icon={Icons.Next}
            iconStyle={styles.nextIcon}
            style={[styles.corner, {right: 0}]}
            onPress={onPress}
          />
        </>
      )}
    </PressArea>
  );
};

const {colors, fonts} = AppConfig;
const createStyles = (isSmall: boolean) =>
  StyleSheet.create({
    /** Fills the available space, and grows with a long text. */
    card: {
      flexGrow: 1,
      width: '100%',
      zIndex: 1000,
      alignItems: 'center',
      paddingTop: isSmall ? 12 : 20,
      paddingHorizontal: isSmall ? 24 : 45,
      borderRadius: 4,
      backgroundColor: '#F5F5F7',
      boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.25)',
    },
    arrow: {position: 'absolute', top: -8, width: 20, height: 8, marginHorizontal: -2, overflow: 'hidden'},
    arrowEdge: {position: 'absolute', top: 0.5, left: 0.5, width: 19, height: 9.5},
    arrowFace: {position: 'absolute', top: 2, left: 2, width: 16, height: 8},
    title: {
      textAlign: 'center',
      fontFamily: fonts.semiBold,
      fontSize: isSmall ? 16 : 18,
      lineHeight: isSmall ? 19.2 : 22,
      color: colors.primaryText,
    },
    subtitle: {
      marginTop: 4,
      textAlign: 'center',
      fontFamily: fonts.family,
      fontSize: isSmall ? 12 : 14,
      lineHeight: isSmall ? 14.4 : 20,
      color: colors.primaryText,
    },
    withoutPicture: {marginBottom: 8},
    middle: {flex: 1, width: '100%'},
    // As high as the remaining space, not as the file, which would push the buttons off a small screen.
    picture: {flex: 1, width: '100%', height: 0, minHeight: 64, marginVertical: isSmall ? 10 : 25},
    start: {alignSelf: 'stretch', minHeight: isSmall ? 36 : 48, backgroundColor: colors.link},
    startTitle: {fontFamily: fonts.semiBold, fontSize: 16, color: colors.whiteText},
    // Shifted on a small card: "Skip" at the left may reach the middle, the arrow at the right is narrower.
    marks: {height: 48, left: isSmall ? 28 : 0, flexDirection: 'row', alignItems: 'center'},
    mark: {width: 10, height: 10, marginHorizontal: 5, borderRadius: 5, backgroundColor: colors.border},
    currentMark: {backgroundColor: colors.link},
    corner: {position: 'absolute', bottom: 0, paddingHorizontal: isSmall ? 12 : 20},
    nextIcon: {marginRight: 0},
  });
const largeStyles = createStyles(false);
const smallStyles = createStyles(true);
