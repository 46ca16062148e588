import {engine} from './engine';
import {NavigationService} from './NavigationService';
import type {ScreenProps} from './types';

/** Closes a page, whether it was opened as a modal or pushed on another one. */
export const leavePage = ({componentId}: ScreenProps): void =>
  void (engine.getPage(componentId)?.props.isModal
    ? NavigationService.dismissModal(componentId)
    : NavigationService.popScreen(componentId));
