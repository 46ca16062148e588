/**
 * The state of the whole app. Each feature module adds its own slice where the slice is defined:
 *
 *   declare module '#/core/store/RootState' {
 *     interface RootState { notes: NotesState }
 *   }
 */
export interface RootState {}
