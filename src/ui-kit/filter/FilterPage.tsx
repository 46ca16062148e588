import {useRef, type ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

import {t} from '#/core/i18n/t';
import {useTopBar, useTopBarPress} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {Button} from '#/ui-kit/buttons/Button';
import {Container} from '#/ui-kit/Container';
import {useRevealField, type MeasuredScrollView} from '#/ui-kit/form/useRevealField';
import {KeyboardAvoidingView} from '#/ui-kit/KeyboardAvoidingView';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {FetchStatus, type FetchState} from '#/ui-kit/status/FetchStatus';
import {iconButton} from '#/ui-kit/topBar/iconButton';
import {textButton} from '#/ui-kit/topBar/textButton';

type FilterPageProps = {
  componentId: PageId;
  /** Whether the filter has criteria that can be cleared. */
  hasCriteria: boolean;
  /** Whether the list is filtered at the moment. Can be left out if that makes no difference. */
  isApplied?: boolean;
  /** Applies the filter. The page closes itself, here and after `onClear`. */
  onApply: () => void;
  /** Whether applying the filter opens a further page, with this one staying open below it. */
  leadsOn?: boolean;
  onClear: () => void;
  /** The state of the requests for the filter's options. */
  requests?: FetchState[];
  testID: string;
  children: ReactNode;
};

/**
 * The page of a list's filter. The parent edits a copy of the filter, and stores it when the user applies it: with Done
 * in the top bar on iOS, with a button at the bottom on Android, where the close button discards the changes.
 */
export const FilterPage = (props: FilterPageProps) => {
  const {
    componentId,
    hasCriteria,
    isApplied = true,
    onApply,
    leadsOn,
    onClear,
    requests = [],
    testID,
    children,
  } = props;
  const page = useRef<MeasuredScrollView>(null);
  const {revealField, followProps} = useRevealField(page);
  const close = () => void NavigationService.dismissModal(componentId);
  const apply = () => {
    // On iOS, Done is the only way to close the page, so there may be nothing to apply.
    if (!DeviceMetrics.isIOS || hasCriteria || isApplied) onApply();
    if (!leadsOn) close();
  };

  const clearing = hasCriteria ? [textButton('clear', t('common.clear'), `${testID}.clearButton`)] : [];
  useTopBar(
    componentId,
    DeviceMetrics.isIOS
      ? {
          leftButtons: clearing,
          rightButtons: [textButton('done', t('common.done'), `${testID}.doneButton`)],
        }
      : {
          leftButtons: [iconButton('TopBarCloseButton', `${testID}.cancelButton`, close)],
          rightButtons: clearing,
        },
  );
  useTopBarPress(componentId, (buttonId) => {
    if (buttonId === 'done') apply();
    if (buttonId !== 'clear') return;
    onClear();
    close();
  });

  return (
    <Container safeArea testID={testID}>
      <KeyboardAvoidingView>
        <FetchStatus requests={requests}>
          <ScrollView
            ref={page}
            {...followProps}
            // Called when the keyboard makes the page smaller.
            onLayout={() => revealField()}
            keyboardShouldPersistTaps="handled"
          >
            {children}
          </ScrollView>
        </FetchStatus>
        {DeviceMetrics.isAndroid && (
          <>
            <ListItemSeparator kind="long" />
            <Button
              primary
              title={t('common.applyFilter')}
              onPress={apply}
              style={styles.apply}
              testID={`${testID}.applyButton`}
            />
          </>
        )}
      </KeyboardAvoidingView>
    </Container>
  );
};

const styles = StyleSheet.create({apply: {margin: 10}});
