import {Icons} from '#/icons/Icons';

/** Marks a row that opens another screen. The margin offsets the drawing's own, to align it with the row's texts. */
export const RowArrow = () => <Icons.ArrowRight style={{marginRight: -5}} />;
