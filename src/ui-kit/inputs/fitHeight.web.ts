import type {TextInput} from 'react-native';

/** Makes a field as high as its text, in browsers that don't know `fieldSizing`, such as Safari before 26.2. */
export const fitHeight = (field: TextInput | null) => {
  const area = field as unknown as HTMLElement | null;
  if (!area || 'fieldSizing' in area.style) return;
  // Keeps the box's height meanwhile: a page that gets shorter for a moment would scroll.
  const box = area.parentElement!;
  box.style.height = `${box.offsetHeight}px`;
  area.style.height = '0';
  area.style.height = `${area.scrollHeight}px`;
  box.style.height = '';
};
