import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {names} from '#/core/i18n/names';
import {t} from '#/core/i18n/t';
import {useFirstAppear, useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId, ScreenProps} from '#/core/navigation/types';
import {listKey} from '#/core/store/listIn';
import {useHasExtension, usePermissionFor} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {dialogs} from '#/platform/dialogs';
import {RecordPage} from '#/ui-kit/record/RecordPage';
import {useRecord} from '#/ui-kit/record/useRecord';
import {iconButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {renewRows} from '../components/renewRows';
import {Selectors} from '../slice';

const RENEWAL_VERSION = '5.5';

type RenewMembershipProps = ScreenProps & {
  membershipId: Id;
  /** The member. */
  contactId: Id;
  /** Opened from everybody's memberships. */
  isDashboard?: boolean;
  /** The list that it was opened from. */
  parentComponentId: PageId;
};

/** One membership, with a button to renew it. */
export default function RenewMembership(props: RenewMembershipProps) {
  const {componentId, membershipId, contactId, isDashboard = false, parentComponentId} = props;
  const dispatch = useDispatch();
  const stored = useAppSelector(Selectors.membership(membershipId, listKey(isDashboard ? undefined : contactId)));
  const page = useRecord({...props, stored, read: () => Actions.fetchOne(membershipId)});
  const holder = stored?.by_relationship_contact_id;
  useFirstAppear(() => holder && dispatch(ContactsActions.checkDownloadContacts([holder])));

  useTopBar(componentId, {
    rightButtons: [
      iconButton(
        'MembershipCardButton',
        'RenewMembership.cardButton',
        () => void NavigationService.pushScreen(componentId, 'memberships.MembershipCard', {passProps: {membershipId}}),
      ),
    ],
  });

  const mayRenew = usePermissionFor('membership.edit', contactId);
  const isUpToDate = useHasExtension(RENEWAL_VERSION);
  const address = useAppSelector(({memberships}) => memberships.renewalContributionPageUrl);
  const renew = () => {
    if (!isUpToDate) return showMessage('alertLatestExtension');
    if (!address) return showMessage('alertContributionPage');
    dialogs.alert(t('memberships.renewScreen.alert.title'), t('memberships.renewScreen.alert.subtitle'), [
      {text: t('common.cancel'), style: 'cancel'},
      {
        text: t('memberships.renewScreen.alert.buttonSubmit'),
        onPress: () =>
          void NavigationService.pushScreen(componentId, 'memberships.WebRenew', {
            passProps: {membershipId, contactId, parentComponentId},
          }),
      },
    ]);
  };

  return (
    <RecordPage
      page={page}
      rows={AppConfig.memberships.renewPageFields}
      table={(membership) =>
        renewRows(membership, {
          componentId,
          isDashboard,
          onRenew: mayRenew ? renew : undefined,
          isFresh: !page.isFetching && !page.hasFailed,
        })
      }
      failureSvg="noNotes"
      testID="RenewMembership"
    />
  );
}

/** Tells the user why the membership can't be renewed here. */
const showMessage = (reason: 'alertLatestExtension' | 'alertContributionPage') =>
  dialogs.alert(
    t(`memberships.renewScreen.${reason}.title`, names),
    t(`memberships.renewScreen.${reason}.subtitle`, names),
  );
