import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {ThanksPage} from '#/ui-kit/pages/ThanksPage';

type EventRegisterSuccessProps = {
  screenTitle: string;
  /** False if nobody was registered. */
  showSuccessTitle: boolean;
  eventTitle?: string;
  /** Says how many people weren't registered, and why. */
  warningTitle?: string;
  backLinkTitle: string;
  /** The form's page, which the link closes. */
  componentId: PageId;
};

/** Replaces a registration form once the site has responded. */
export const EventRegisterSuccess = (props: EventRegisterSuccessProps) => (
  <ThanksPage
    title={props.showSuccessTitle ? props.screenTitle : undefined}
    text={props.eventTitle}
    warning={props.warningTitle}
    linkTitle={props.backLinkTitle}
    onLinkPress={() => void NavigationService.popScreen(props.componentId)}
    testID="EventRegisterSuccess"
  />
);
