import { type ReactNode, useState } from 'react';
import { VyButton } from '@/VyComponent/base/VyButton';

interface OpenerProps {
  title: string;
  /** Renders what the button opens. */
  children: (visible: boolean, close: () => void) => ReactNode;
}

export function Opener({ title, children }: OpenerProps) {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <VyButton size="medium" theme="secondary" title={title} onPress={() => setVisible(true)} />
      {children(visible, () => setVisible(false))}
    </>
  );
}
