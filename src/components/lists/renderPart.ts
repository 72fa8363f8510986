import { createElement, isValidElement, type ComponentType, type ReactElement } from 'react';

/** A part of a list, as an element or as a component. */
export type ListPart = ComponentType | ReactElement | null | undefined;

export const renderPart = (part: ListPart) => {
  if (!part) return null;
  return isValidElement(part) ? part : createElement(part as ComponentType);
};
