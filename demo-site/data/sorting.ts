/*
 * Creates groups and tags and spreads them over the contacts by chance. Both steps draw from the
 * same generator in making, so the order of loops and draws decides the outcome: an extra draw
 * shifts everything drawn after it. Former group members stay as rows with a status of their own.
 * Tags come as ordinary ones and as tag sets, and only the ordinary ones are assigned to contacts
 * here.
 */
import {dayOn, type Making} from './context';
import type {Person} from './people';

const GROUPS = [
  ['Volunteers', 'Everybody who helps out'],
  ['Newsletter', 'Gets the monthly letter'],
  ['Board', 'Elected members of the board'],
  ['Garden team', 'Looks after the beds on Mill Street'],
  ['Donors', 'Gave something in the last two years'],
  ['Drivers', 'Have a licence and a car'],
  ['Choir', 'Sings on Thursdays'],
];

/**
 * A tag with children is only a heading, and the children take its colour.
 */
const TAGS: [name: string, colour: string, children?: string[]][] = [
  ['Languages', '#5589b7', ['Speaks German', 'Speaks Ukrainian', 'Speaks Spanish']],
  ['Skills', '#3a7891', ['First aid', 'Accounting', 'Carpentry']],
  ['Major donor', '#b7903a'],
  ['Wheelchair user', '#8a5db7'],
  ['Prefers letters', '#7a8a96'],
];

const TAG_SETS: Record<string, string[]> = {
  Availability: ['Mornings', 'Evenings', 'Weekends', 'Summer holidays'],
  Interests: ['Gardening', 'Music', 'Local history'],
};

/** Adds groups and tags, and assigns contacts to them. */
export function addGroupsAndTags(making: Making, people: Person[]): void {
  addGroups(making, people);
  addTags(making, people);
}

function addGroups(making: Making, people: Person[]): void {
  const {tables, random} = making;
  for (const [title, description] of GROUPS) {
    const group = tables.add('Group', {
      name: title.replaceAll(' ', '_'),
      title,
      description,
      is_active: '1',
      is_hidden: '0',
      visibility: 'User and User Admin Only',
    });
    for (const {row} of people) {
      if (!random.chance(0.12)) continue;
      // Joining lies 100 to 900 days back and leaving 1 to 99, so nobody leaves before joining.
      const hasLeft = random.chance(0.15);
      tables.add('GroupContact', {
        group_id: group.id,
        contact_id: row.id,
        status: hasLeft ? 'Removed' : 'Added',
        in_date: `${dayOn(making, -random.int(100, 900))} 10:00:00`,
        in_method: 'Admin',
        out_date: hasLeft ? `${dayOn(making, -random.int(1, 99))} 10:00:00` : undefined,
        out_method: hasLeft ? 'Email' : undefined,
      });
    }
  }
}

function addTags({tables, random}: Making, people: Person[]): void {
  const ids: string[] = [];
  const addTag = (name: string, color: string, parentId?: string, isSelectable = true): string => {
    const selectable = isSelectable ? '1' : '0';
    const columns = {name, color, parent_id: parentId, is_selectable: selectable, is_tagset: '0'};
    const {id} = tables.add('Tag', {...columns, used_for: ['quillery_contact']});
    // Headings such as 'Languages' stay out of ids, so contacts get only the nine tags that can be
    // selected.
    if (isSelectable) ids.push(id);
    return id;
  };
  for (const [name, colour, children = []] of TAGS) {
    const parent = addTag(name, colour, undefined, children.length === 0);
    children.forEach((child) => addTag(child, colour, parent));
  }
  // These tags bypass addTag, so their ids aren't collected and no contact gets them below.
  for (const [name, children] of Object.entries(TAG_SETS)) {
    const set = tables.add('Tag', {name, is_selectable: '0', is_tagset: '1', used_for: ['quillery_contact']});
    for (const child of children) {
      tables.add('Tag', {name: child, parent_id: set.id, is_selectable: '1', used_for: ['quillery_contact']});
    }
  }
  for (const {row} of people) {
    if (!random.chance(0.3)) continue;
    // The items that some returns are different ones, so a contact never gets the same tag twice
    // here.
    for (const tag of random.some(ids, random.int(1, 3))) {
      tables.add('EntityTag', {tag_id: tag, entity_table: 'quillery_contact', entity_id: row.id});
    }
  }
}
