import { isValidElement, type ComponentType, type ReactElement } from 'react';

/** A header, an empty text: lists take components and ready elements alike. */
export type ListPart = ComponentType | ReactElement | null;

export const drawPart = (Part?: ListPart) => (!Part || isValidElement(Part) ? Part : <Part />);
