import {Icons} from '#/icons/Icons';

/** Says that a row leads on. It ends where the row's texts end: the drawing has room of its own around it. */
export const RowArrow = () => <Icons.ArrowRight style={{marginRight: -5}} />;
