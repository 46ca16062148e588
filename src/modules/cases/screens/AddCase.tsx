import {useState} from 'react';

import {t} from '#/core/i18n/t';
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
  if (savedTitle !== undefined) {
    const isNew = !props.caseId;
    return (
      <ThanksPage
        title={t(isNew ? 'cases.caseCreationSuccess.title' : 'cases.caseCreationSuccess.updateTitle')}
        text={savedTitle}
        linkTitle={t(isNew ? 'cases.caseCreationSuccess.goBackButton' : 'cases.caseCreationSuccess.backToCasePage')}
        onLinkPress={() => leavePage(props)}
        testID="CaseCreatedScreen"
      />
    );
  }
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
