import {useDeferredValue, useState} from 'react';
import {StyleSheet} from 'react-native';

import {t} from '#/core/i18n/t';
import {useHardwareBack, useTopBar, useTopBarPress} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import type {Id} from '#/core/utils/values';
import {Button} from '#/ui-kit/buttons/Button';
import {Container} from '#/ui-kit/Container';
import {useAskToLeave} from '#/ui-kit/form/useAskToLeave';
import {KeyboardAvoidingView} from '#/ui-kit/KeyboardAvoidingView';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import type {FetchState} from '#/ui-kit/status/FetchStatus';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';
import {PagePlaceholder} from '#/ui-kit/status/PagePlaceholder';
import {iconButton} from '#/ui-kit/topBar/iconButton';
import {textButton} from '#/ui-kit/topBar/textButton';
import {useSearchTitle} from '#/ui-kit/topBar/useSearchTitle';

import {Checklist, toggled, type ChecklistOption} from './Checklist';

type EmptyTexts = {title: string; subtitle: string};

type AddChecklistPageProps = {
  componentId: PageId;
  /** The options that can be added. */
  options: ChecklistOption[];
  /** The state of the request for the options. */
  request: FetchState;
  searchPlaceholder: string;
  addTitle: string;
  /** Called once, with the selected ids. The page closes itself. */
  onAdd: (ids: Id[]) => void;
  whenEmpty: EmptyTexts;
  /** Shown if no option matches the search. */
  whenNotFound: EmptyTexts;
  /** Whether to ask before the page closes with something selected. */
  asksToLeave?: boolean;
  testID: string;
};

/** A modal to add some of many options to a record. The top bar has a search field for them. */
export const AddChecklistPage = (props: AddChecklistPageProps) => {
  const {componentId, options, request, addTitle, onAdd, asksToLeave, testID} = props;
  const [chosen, setChosen] = useState<Id[]>([]);
  // Deferred, so that typing isn't blocked while the rows are being rendered.
  const wanted = useDeferredValue(useSearchTitle(componentId, props.searchPlaceholder));
  const found = wanted ? options.filter(({title}) => title.toLowerCase().includes(wanted)) : options;

  const close = () => void NavigationService.dismissModal(componentId);
  const ask = useAskToLeave(close);
  const leave = () => (asksToLeave && chosen.length ? ask() : close());
  useTopBar(
    componentId,
    DeviceMetrics.isIOS
      ? {leftButtons: [], rightButtons: [textButton('cancel', t('common.cancel'), `${testID}.cancelButton`)]}
      : {leftButtons: [iconButton('TopBarCloseButton', `${testID}.cancelButton`, leave)]},
  );
  useTopBarPress(componentId, leave);
  useHardwareBack(componentId, () => {
    leave();
    return true;
  });

  if (!options.length) {
    return <PagePlaceholder request={request} empty={<EmptyScreenState svg="searchEmpty" {...props.whenEmpty} />} />;
  }
  return (
    <Container safeArea testID={testID}>
      <NetworkActivityBar
        active={request.isFetching}
        absolutePosition="progress"
        onConnectionAvailable={request.refetch}
      />
      <KeyboardAvoidingView>
        {found.length > 0 ? (
          <Checklist
            options={options}
            found={found}
            chosen={chosen}
            onToggle={(id) => setChosen((before) => toggled(before, id))}
          />
        ) : (
          <EmptyScreenState svg="searchEmpty" {...props.whenNotFound} />
        )}
        {chosen.length > 0 && (
          <>
            <ListItemSeparator kind="long" />
            <Button
              primary
              title={addTitle}
              onPress={() => {
                onAdd(chosen);
                close();
              }}
              style={styles.add}
              testID={`${testID}.addButton`}
            />
          </>
        )}
      </KeyboardAvoidingView>
    </Container>
  );
};

const styles = StyleSheet.create({add: {margin: 10}});
