import {type ReactNode, useState} from 'react';
import {Button} from '../../components/Button';

/** A button that opens a sheet. */
export function Opens({children}: {children: (isOpen: boolean, close: () => void) => ReactNode}) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button.Secondary title="Open" onPress={() => setIsOpen(true)} />
      {children(isOpen, () => setIsOpen(false))}
    </>
  );
}
