import {t} from '#/core/i18n/t';
import {leaveButton, useHardwareBack, useTopBar} from '#/core/navigation/hooks';
import {leavePage} from '#/core/navigation/leavePage';
import type {ScreenProps} from '#/core/navigation/types';
import {ThanksPage} from '#/ui-kit/pages/ThanksPage';

type ActivityCreatedScreenProps = ScreenProps & {
  activityName: string;
  /** Whether an existing activity was changed. */
  update: boolean;
  /** The form was opened from the calendar. */
  fromCalendar?: boolean;
  onActivityCreated?: () => void;
};

/** Replaces the activity form once the activity is saved. */
export const ActivityCreatedScreen = (props: ActivityCreatedScreenProps) => {
  const {componentId, activityName, update, fromCalendar, onActivityCreated} = props;
  const leave = () => {
    onActivityCreated?.();
    leavePage(props);
  };
  useTopBar(componentId, {
    leftButtons: [{...leaveButton(props), testID: 'CreateActivity.backButton', passProps: {onPress: leave}}],
  });
  useHardwareBack(componentId, () => {
    leave();
    return true;
  });

  const back = update ? 'backToActivityPage' : 'goBackButton';
  return (
    <ThanksPage
      title={t(`activities.activityCreationSuccess.${update ? 'updateTitle' : 'title'}`)}
      text={activityName.trim()}
      linkTitle={t(`activities.activityCreationSuccess.${fromCalendar ? 'goBackCalendarButton' : back}`)}
      onLinkPress={leave}
      testID="ActivityCreatedScreen"
    />
  );
};
