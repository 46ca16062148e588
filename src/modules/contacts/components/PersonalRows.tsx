import dayjs from 'dayjs';

import {t} from '#/core/i18n/t';
import {DateUtils} from '#/core/utils/DateUtils';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {filledAddresses} from '#/ui-kit/contact/AddressRow';
import {useClock} from '#/ui-kit/dates/useToday';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {TwoColumnsRow} from '#/ui-kit/rows/TwoColumnsRow';

import type {Contact} from '../types';

/** In years, or in months for the first year. */
const ageOf = (birthDate: string) => {
  const years = dayjs().diff(dayjs(birthDate), 'year');
  if (Number.isNaN(years)) return '';
  return years ? `${years} years` : `${dayjs().diff(dayjs(birthDate), 'month')} months`;
};

const AgeRow = ({birthDate}: {birthDate: string}) => (
  <TwoColumnsRow testID="UserInfo.age" title={t('contacts.userProfile.age')} text={useClock(() => ageOf(birthDate))} />
);

export const FullNameRow = ({contact}: {contact: Contact}) => {
  const {first_name, middle_name, last_name, gender, birth_date} = contact;
  return (
    <>
      {filledAddresses(contact['api.Address.get']?.values).length ? <ListItemSeparator /> : null}
      <TwoColumnsRow
        testID="UserProfile.fullName"
        title={t('contacts.userProfile.fullName')}
        text={[first_name, middle_name, last_name].filter(Boolean).join(' ')}
      />
      {gender || birth_date ? <ListItemSeparator /> : null}
    </>
  );
};

export const GenderAndBirthdayRows = ({contact: {gender, birth_date}}: {contact: Contact}) => (
  <>
    {gender ? (
      <TwoColumnsRow
        testID="UserInfo.gender"
        title={t('contacts.userProfile.gender')}
        text={QuilleryUtils.getLocaleGender(gender)}
      />
    ) : null}
    {gender && birth_date ? <ListItemSeparator /> : null}
    {birth_date ? (
      <>
        <TwoColumnsRow
          testID="UserInfo.birthday"
          title={t('contacts.userProfile.birthday')}
          text={DateUtils.formatDateFromServer(birth_date, 'L')}
        />
        <ListItemSeparator />
        <AgeRow birthDate={birth_date} />
      </>
    ) : null}
  </>
);
