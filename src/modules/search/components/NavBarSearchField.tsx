import {useEffect, useEffectEvent, useRef} from 'react';

import {t} from '#/core/i18n/t';
import {useMay} from '#/core/store/rights';
import {SearchPillField} from '#/ui-kit/topBar/SearchPill';

type NavBarSearchFieldProps = {onChangeText?: (text: string) => void};

/** The search modal's title: the field that its user types in. */
export const NavBarSearchField = ({onChangeText}: NavBarSearchFieldProps) => {
  // The bar stays when the right to what is below goes.
  const mayFind = useMay('contact.view.my');
  const text = useRef('');
  const tellWhatWasTyped = useEffectEvent(() => {
    if (text.current) onChangeText?.(text.current);
  });
  // The field stands, and can be typed in, before the code of the modal below it has come.
  const isHeard = Boolean(onChangeText);
  useEffect(() => tellWhatWasTyped(), [isHeard]);

  return (
    mayFind && (
      <SearchPillField
        placeholder={t('search.findContact')}
        onChangeText={(typed) => {
          text.current = typed;
          onChangeText?.(typed);
        }}
        testID="NavBarSearchField"
      />
    )
  );
};
