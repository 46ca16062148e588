import {useEffect, useEffectEvent, useRef} from 'react';

import {t} from '#/core/i18n/t';
import {usePermission} from '#/core/store/permissions';
import {SearchPillField} from '#/ui-kit/topBar/SearchPill';

type NavBarSearchFieldProps = {onChangeText?: (text: string) => void};

/** The title of the search modal: its search field. */
export const NavBarSearchField = ({onChangeText}: NavBarSearchFieldProps) => {
  // The bar stays visible if the user loses the permission for the page below it.
  const mayFind = usePermission('contact.view.my');
  const text = useRef('');
  const passOnText = useEffectEvent(() => {
    if (text.current) onChangeText?.(text.current);
  });
  // The field can be used before the modal's code has been loaded. The text is passed on then.
  const hasListener = Boolean(onChangeText);
  useEffect(() => passOnText(), [hasListener]);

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
