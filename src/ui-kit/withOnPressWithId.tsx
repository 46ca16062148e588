import type {ComponentType} from 'react';

type PressWithId<Id> = {id?: Id; onPress?: (id: Id) => void};

/** Makes a component whose press names the `id` it was given: for rows and buttons that one handler serves. */
export const withOnPressWithId = <Props extends {onPress?: any}>(Component: ComponentType<Props>) => {
  const WithOnPressWithId = <Id,>({id, onPress, ...props}: Omit<Props, 'id' | 'onPress'> & PressWithId<Id>) => (
    <Component {...(props as unknown as Props)} onPress={() => onPress?.(id as Id)} />
  );
  return WithOnPressWithId;
};
