import type {TextInput} from 'react-native';

/** Phones fit a field's height to its text themselves. */
export const fitHeight: (field: TextInput | null) => void = () => undefined;
