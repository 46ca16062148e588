import type {ReactNode} from 'react';

/** Phones need no frame. */
export const PhoneFrame = ({children}: {children: ReactNode}) => children;
