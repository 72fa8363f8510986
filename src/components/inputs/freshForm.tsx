import { useAtomValue } from 'jotai';
import type { ComponentType } from 'react';

import { draftOf } from '#/services/changes/draftOf';

/** A form that begins afresh once what was on its way when it was opened has arrived. `findDraft` names what it keeps. */
export const freshForm = <Props extends object>(
  findDraft: (props: Props) => string,
  Form: ComponentType<Props>,
) =>
  function FreshForm(props: Props) {
    return <Form key={useAtomValue(draftOf(findDraft(props)).RoundAtom)} {...props} />;
  };
