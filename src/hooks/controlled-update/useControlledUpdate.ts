import { useAtomValue } from 'jotai';

import { ControlledUpdateAtom } from '#/states/ControlledUpdate/controlledUpdateAtoms';

export const useControlledUpdate = () => ({ controlledUpdate: useAtomValue(ControlledUpdateAtom) });
