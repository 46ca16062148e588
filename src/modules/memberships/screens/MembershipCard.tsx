import {Fragment} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {AppLogo} from '#/ui-kit/AppLogo';
import {Container} from '#/ui-kit/Container';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {useRecord} from '#/ui-kit/record/useRecord';
import {RetryRow} from '#/ui-kit/rows/RetryRow';
import {TwoColumnsRow} from '#/ui-kit/rows/TwoColumnsRow';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';
import {PagePlaceholder} from '#/ui-kit/status/PagePlaceholder';
import {WebImage} from '#/ui-kit/WebImage';

import {Actions} from '../actions';
import {endOf} from '../components/Period';
import type {Membership} from '../types';

type MembershipCardProps = ScreenProps & {membershipId: Id};

/** A membership card. Its QR code is hidden if the card was opened by scanning it, which shows it as a modal. */
export default function MembershipCard({membershipId, ...props}: MembershipCardProps) {
  const isOwn = !props.isModal;
  const stored = useAppSelector(({memberships}) => memberships.membershipsById[membershipId]);
  const page = useRecord({...props, stored, read: () => Actions.fetchOne(membershipId, isOwn)});

  if (!page.record) {
    // Nobody should keep trying a scanned card whose membership doesn't exist (any more).
    const none = <EmptyScreenState svg="searchEmpty" title={t('search.nothingFound')} />;
    return <PagePlaceholder request={{...page, hasFailed: !page.isMissing}} empty={none} />;
  }
  return (
    <Container safeArea testID="MembershipCard">
      <NetworkActivityBar active={page.isFetching} absolutePosition="progress" onConnectionAvailable={page.refetch} />
      <ScrollView contentContainerStyle={styles.page}>
        {/* The card may be outdated, for example because the membership has ended. */}
        {page.hasFailed && <RetryRow onPress={page.refetch} testID="MembershipCard.retryButton" />}
        <Card membership={page.record} showsCode={isOwn} />
      </ScrollView>
    </Container>
  );
}

const Card = ({membership, showsCode}: {membership: Membership; showsCode: boolean}) => {
  const rows = {
    memberName: membership['contact_id.display_name'],
    companyName: membership.organization_name,
    membershipType: membership['membership_type_id.name'],
    expirationDate: endOf(membership, membership.expiration_date),
  };
  const code = membership.qrCodePicture ?? membership.qrCode;
  return (
    <View style={styles.card}>
      <View style={styles.band}>
        <AppLogo width={180} height={60} />
      </View>
      <View style={styles.rows}>
        {(Object.keys(rows) as (keyof typeof rows)[])
          .filter((name) => name !== 'companyName' || rows.companyName)
          .map((name, index) => (
            <Fragment key={name}>
              {index > 0 && <ListItemSeparator kind="long" />}
              <TwoColumnsRow title={t(`memberships.membershipCardScreen.fieldsTitle.${name}`)} text={rows[name]} />
            </Fragment>
          ))}
      </View>
      {showsCode && !!code && (
        <WebImage source={{uri: code}} imageStyle={styles.code} cachePolicy="none" testID="MembershipCard.code" />
      )}
    </View>
  );
};

const {colors} = AppConfig;
const styles = StyleSheet.create({
  page: {padding: 16},
  card: {
    alignItems: 'center',
    paddingBottom: 24,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 8,
  },
  band: {
    alignSelf: 'stretch',
    height: 104,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.main,
  },
  rows: {alignSelf: 'stretch', marginVertical: 8},
  code: {width: 180, height: 180},
});
