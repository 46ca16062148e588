import type {TopBarButton, TopBarOptions} from './types';

const isNewForm = ({text, component}: TopBarButton) => typeof text === 'string' || typeof component === 'object';

const withoutEmpty = <T extends object>(record: T) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined && value !== '')) as Partial<T>;

const convert = ({
  title,
  buttonColor,
  buttonFontSize,
  buttonFontWeight,
  component,
  passProps,
  ...rest
}: TopBarButton) => ({
  ...rest,
  ...withoutEmpty({
    text: title,
    color: buttonColor,
    fontSize: buttonFontSize,
    fontWeight: buttonFontWeight,
    component: component ? {name: component as string, passProps} : undefined,
  }),
});

/** Converts a screen's buttons to the form that the top bar needs, and adds the default style of text buttons. */
export const convertButtons = (bar: TopBarOptions, textDefaults: Partial<TopBarButton>): TopBarOptions => {
  const isNew = [...(bar.leftButtons ?? []), ...(bar.rightButtons ?? [])].some(isNewForm);
  const finish = (buttons: TopBarButton[]) =>
    buttons.map((button) => {
      const converted: TopBarButton = isNew ? button : convert(button);
      return converted.text ? {...textDefaults, ...converted} : converted;
    });
  return {
    ...bar,
    ...(bar.leftButtons && {leftButtons: finish(bar.leftButtons)}),
    ...(bar.rightButtons && {rightButtons: finish(bar.rightButtons)}),
  };
};

/** A back arrow with an action of its own, as needed by the first page of a modal. */
export const backButton = (onPress: () => void): TopBarButton => ({
  id: 'back',
  component: 'fernhop.BackNavBarButton',
  passProps: {onPress},
});
