import type {ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

import {t} from '#/core/i18n/t';
import {useTopBar, useTopBarPress} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {Button} from '#/ui-kit/Button';
import {Container} from '#/ui-kit/Container';
import {KeyboardAvoidingView} from '#/ui-kit/KeyboardAvoidingView';
import {ListItemSeparator} from '#/ui-kit/ListItemSeparator';
import {ReadingState, type Reading} from '#/ui-kit/ReadingState';
import {iconButton} from '#/ui-kit/topBar/iconButton';
import {textButton} from '#/ui-kit/topBar/textButton';

type FilterPageProps = {
  componentId: PageId;
  /** Something stands in the filter that can be cleared. */
  hasCriteria: boolean;
  /** The list is filtered already. Where that doesn't matter, leave it out. */
  isInForce?: boolean;
  /** Puts the filter into force. The page closes by itself, here and after `onClear`. */
  onApply: () => void;
  /** Applying the filter opens a further page, and this one stays below it. */
  leadsOn?: boolean;
  onClear: () => void;
  /** What the user can choose from. */
  readings?: Reading[];
  testID: string;
  children: ReactNode;
};

/**
 * The page of a list's filter. The owner holds a copy to work on, and writes it back when the user applies it: with Done
 * at the top on an iPhone, with a button at the bottom on Android, where the top left closes the page as it was.
 */
export const FilterPage = (props: FilterPageProps) => {
  const {
    componentId,
    hasCriteria,
    isInForce = true,
    onApply,
    leadsOn,
    onClear,
    readings = [],
    testID,
    children,
  } = props;
  const close = () => void NavigationService.dismissModal(componentId);
  const apply = () => {
    // An iPhone has no button but Done, which also closes a page where nothing was to be done.
    if (!DeviceMetrics.isIOS || hasCriteria || isInForce) onApply();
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
      <ReadingState readings={readings} />
      <KeyboardAvoidingView>
        <ScrollView keyboardShouldPersistTaps="handled">{children}</ScrollView>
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
