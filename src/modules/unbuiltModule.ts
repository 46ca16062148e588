import {t, type MessageKey} from '#/core/i18n/t';
import type {ScreenEntry, ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {createModuleActions, toUpperSnake} from '#/core/store/moduleActions';
import {createModuleSaga} from '#/core/store/moduleSaga';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';

/** A screen that exists by name only: it says so and offers the way back. */
export const notBuilt = (title: MessageKey | null): ScreenEntry => ({
  load: () => import('./global/screens/NotBuilt'),
  options: (props: {title?: string}) => ({topBar: {title: {text: props.title ?? (title ? t(title) : '')}}}),
});

type UnbuiltModule = {
  key: string;
  storageKey: string;
  /** Title of each screen; null where the opener or the record names it. */
  screens: Record<string, MessageKey | null>;
  /** Fields that others read already. */
  initialState?: object;
  /** The same for its section of the configuration. */
  config?: object;
};

/**
 * Stands in for a feature until it is built: its screen ids can be opened, and its slice is restored, saved and reset
 * like any other, so that whoever builds the feature only fills in.
 */
export const createUnbuiltModule = ({
  key,
  storageKey,
  screens,
  initialState = {},
  config,
}: UnbuiltModule): FeatureModule => {
  const {Actions} = createModuleActions(toUpperSnake(key), {loadSuccess: (data: object) => ({data})});
  return {
    key,
    Actions,
    reducer: createPlainReducer(initialState, (builder) =>
      builder
        .addCase(Actions.loadSuccess, (_, {data}) => ({...initialState, ...data}))
        .addCase(GlobalActionTypes.RESET, () => initialState),
    ),
    createSaga: createModuleSaga({
      storageKey,
      loadSuccess: Actions.loadSuccess,
      rehydration: (state) => state[key as keyof RootState],
    }),
    screens: Object.fromEntries(Object.entries(screens).map(([name, title]) => [name, notBuilt(title)])) as ScreenTable,
    config,
  };
};
