import type {usePhone} from './usePhone';

type Stage = ReturnType<typeof usePhone>;

/** Opens an event from a list of events. */
export const openEvent = async (stage: Stage, title: string) => {
  const {id} = stage.site.site.tables.all('Event').find((event) => event.title === title)!;
  await stage.press(`EventItem.${id}`);
};

/** Opens an event by the menu, from any tab. */
export const findEvent = async (stage: Stage, title: string) => {
  await stage.page.getByRole('button', {name: 'Menu'}).filter({visible: true}).click();
  await stage.text('Events').click();
  await openEvent(stage, title);
};
