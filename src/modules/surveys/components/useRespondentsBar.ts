import {t} from '#/core/i18n/t';
import {useHardwareBack, useTopBar, useTopBarPress} from '#/core/navigation/hooks';
import type {PageId, TopBarButton} from '#/core/navigation/types';
import {textButton} from '#/ui-kit/topBar/textButton';

type RespondentsBar = {
  /** The selected contacts' ids; undefined unless respondents are being selected. */
  chosen: string[] | undefined;
  setChosen: (ids: string[] | undefined) => void;
  /** The ids of all contacts that can be selected. */
  selectable: string[];
  /** Shown unless respondents are being selected. */
  rightButtons: TopBarButton[];
};

/** The top bar of the respondents. During a selection it shows their number, Cancel and Select all. */
export const useRespondentsBar = (
  componentId: PageId,
  {chosen, setChosen, selectable, rightButtons}: RespondentsBar,
) => {
  const hasAll = selectable.length > 0 && chosen?.length === selectable.length;
  const selectAll = t(`surveys.reservedRespondents.${hasAll ? 'deselectAll' : 'selectAll'}`);
  const whileChoosing = {
    title: chosen?.length ? t('surveys.reservedRespondents.selectedRespondents', {count: chosen.length}) : '',
    leftButtons: [textButton('cancel', t('common.cancel'), 'SurveyRespondents.cancel')],
    rightButtons: [textButton('selectAll', selectAll, 'SurveyRespondents.selectAll')],
  };
  const usual = {title: t('surveys.reservedRespondents.title'), rightButtons};

  useTopBar(componentId, {titleFills: true, ...(chosen ? whileChoosing : usual)});
  useTopBarPress(componentId, (buttonId) => {
    if (buttonId === 'cancel') setChosen(undefined);
    if (buttonId === 'selectAll') setChosen(hasAll ? [] : selectable);
  });
  useHardwareBack(componentId, () => {
    setChosen(undefined);
    return chosen !== undefined;
  });
};
