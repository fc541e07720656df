import { Fragment, type ReactNode } from 'react';

import { useParam } from '@/core/navigation/use-param';
import { isDocumentId } from '@/core/outside-text';

interface RouteIdProps {
  name: string;
  children: (id: string) => ReactNode;
}

/**
 * Gives a page the id in its route, and starts it afresh when that id changes. An id that is not
 * one path segment arrives empty, which opens no read and so is "not found".
 */
export function RouteId({ name, children }: RouteIdProps) {
  const param = useParam(name);
  const id = isDocumentId(param) ? param : '';
  return <Fragment key={id}>{children(id)}</Fragment>;
}
