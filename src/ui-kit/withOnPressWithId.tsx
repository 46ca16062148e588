import type {ComponentType} from 'react';

type PressWithId<Id> = {id?: Id; onPress?: (id: Id) => void};

/** Returns a component that passes its `id` to `onPress`, for rows and buttons that share a callback. */
export const withOnPressWithId = <Props extends {onPress?: any}>(Component: ComponentType<Props>) => {
  const WithOnPressWithId = <Id,>({id, onPress, ...props}: Omit<Props, 'id' | 'onPress'> & PressWithId<Id>) => (
    <Component {...(props as unknown as Props)} onPress={() => onPress?.(id as Id)} />
  );
  return WithOnPressWithId;
};
