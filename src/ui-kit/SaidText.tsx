import {Children, isValidElement, type PropsWithChildren, type ReactNode} from 'react';

import {Text, type TextProps} from '#/ui-kit/Text';
import {useSaid} from '#/ui-kit/useSaid';

/** A text that comes up by itself, such as what is wrong with a field. A screen reader says it, or its label, at once. */
export const SaidText = (props: TextProps) => {
  useSaid(props['aria-label'] ?? wordsOf(props.children));
  return <Text {...props} />;
};

/** Some of them may be in bold print. */
const wordsOf = (text: ReactNode): string =>
  Children.toArray(text)
    .map((part) => (isValidElement<PropsWithChildren>(part) ? wordsOf(part.props.children) : part))
    .join('');
