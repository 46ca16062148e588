import {Children, isValidElement, type PropsWithChildren, type ReactNode} from 'react';

import {Text, type TextProps} from '#/ui-kit/Text';

import {useAnnouncement} from './useAnnouncement';

/** A text that screen readers announce (by its label, if it has one) as soon as it appears, such as an error. */
export const AnnouncedText = (props: TextProps) => {
  useAnnouncement(props['aria-label'] ?? wordsOf(props.children));
  return <Text {...props} />;
};

/** Returns the text as a string, including nested elements, such as bold parts. */
const wordsOf = (text: ReactNode): string =>
  Children.toArray(text)
    .map((part) => (isValidElement<PropsWithChildren>(part) ? wordsOf(part.props.children) : part))
    .join('');
