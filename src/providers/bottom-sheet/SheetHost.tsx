import { useState, type PropsWithChildren, type ReactNode } from 'react';

import { Coverable } from '#/components/sheets/Coverable';
import { SheetHostContext, type SheetHostMethods } from '#/hooks/sheets/SheetHostContext';

interface HostedSheet {
  key: string;
  sheet: ReactNode;
  isModal: boolean;
}

/**
 * Draws the modal sheets of the parts inside it. A sheet sees only the contexts above its host,
 * so one host stands right around the navigator; a screen whose sheet another route covers has its own.
 */
export function SheetHost({ children }: PropsWithChildren) {
  const [sheets, setSheets] = useState<HostedSheet[]>([]);
  const [methods] = useState<SheetHostMethods>(() => ({
    draw(key, sheet, isModal) {
      const entry = { key, sheet, isModal };
      setSheets((before) =>
        before.some((other) => other.key === key)
          ? before.map((other) => (other.key === key ? entry : other))
          : [...before, entry],
      );
    },
    remove(key) {
      setSheets((before) =>
        before.some((other) => other.key === key) ? before.filter((other) => other.key !== key) : before,
      );
    },
  }));
  const isCoveredFrom = (place: number) => sheets.slice(place).some(({ isModal }) => isModal);

  return (
    <SheetHostContext value={methods}>
      <Coverable isCovered={isCoveredFrom(0)}>{children}</Coverable>
      {sheets.map(({ key, sheet }, place) => (
        <Coverable key={key} isLayer isCovered={isCoveredFrom(place + 1)}>
          {sheet}
        </Coverable>
      ))}
    </SheetHostContext>
  );
}
