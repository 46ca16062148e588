import {useState} from 'react';

import {t} from '#/core/i18n/t';
import {leaveButton, useTopBar} from '#/core/navigation/hooks';
import {leavePage} from '#/core/navigation/leavePage';
import type {ScreenProps} from '#/core/navigation/types';
import type {Id} from '#/core/utils/values';
import {ThanksPage} from '#/ui-kit/pages/ThanksPage';

import {CaseForm} from '../components/CaseForm';

type AddCaseProps = ScreenProps & {
  /** The case to change, which its page has already fetched; missing for a new case. */
  caseId?: Id;
  /** Whether the form was opened from the list of all cases. */
  isDashboard?: boolean;
  /** Called after a save with the case's id, which may be a new one. */
  onSaved?: (caseId: Id) => void;
};

/** Creates a case, or changes one. */
export default function AddCase({onSaved, ...props}: AddCaseProps) {
  const [savedTitle, setSavedTitle] = useState<string>();
  if (savedTitle !== undefined) return <SavedCase {...props} title={savedTitle} isNew={!props.caseId} />;
  return (
    <CaseForm
      {...props}
      onSaved={(title, caseId) => {
        setSavedTitle(title);
        onSaved?.(caseId);
      }}
    />
  );
}

/** Replaces the form after a save. */
const SavedCase = ({title, isNew, ...page}: ScreenProps & {title: string; isNew: boolean}) => {
  useTopBar(page.componentId, {leftButtons: [leaveButton(page)], rightButtons: []});
  return (
    <ThanksPage
      title={t(isNew ? 'cases.caseCreationSuccess.title' : 'cases.caseCreationSuccess.updateTitle')}
      text={title}
      linkTitle={t(isNew ? 'cases.caseCreationSuccess.goBackButton' : 'cases.caseCreationSuccess.backToCasePage')}
      onLinkPress={() => leavePage(page)}
      testID="CaseCreatedScreen"
    />
  );
};
