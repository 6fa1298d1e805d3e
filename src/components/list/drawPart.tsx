import { isValidElement, type ComponentType, type ReactElement } from 'react';

/** A part of a list, such as its header: lists accept a component or an element. */
export type ListPart = ComponentType | ReactElement | null;

export const drawPart = (Part?: ListPart) => (!Part || isValidElement(Part) ? Part : <Part />);
