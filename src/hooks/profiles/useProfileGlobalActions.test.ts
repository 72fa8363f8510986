import { act } from '@testing-library/react';

import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { SessionEndedError } from '#/core/session/currentSession';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { confirm } from '#/services/dialogs/confirm';
import { PendingLeaveChannelsMapAtom } from '#/states/Chat/chatAtoms';
import { signIn } from '#/states/testing/signIn';
import { useProfileGlobalActions } from './useProfileGlobalActions';

jest.mock('#/services/dialogs/confirm');

const CHANNEL = 'private-7-9';

test.each([
  { answer: 'not asked', isSure: false, isDone: false, isLeft: false, toast: [] },
  { answer: 'done', isSure: true, isDone: true, isLeft: true, toast: ['profile.actions.block.success'] },
  {
    answer: 'refused',
    isSure: true,
    error: new ObluneHttpError({ message: 'No' }),
    isDone: false,
    isLeft: false,
    toast: ['profile.actions.block.error'],
  },
  {
    answer: 'overtaken by a sign-out',
    isSure: true,
    error: new SessionEndedError(),
    isDone: false,
    isLeft: false,
    toast: [],
  },
])(
  'a block leaves the conversation only when it has happened: $answer',
  async ({ isSure, error, isDone, isLeft, toast }) => {
    signIn(1, { id: 7 });
    AppAtomStore.set(PendingLeaveChannelsMapAtom, {});
    jest.mocked(confirm).mockResolvedValue(isSure);
    const request = jest.fn(async () => {
      if (error) throw error;
      return {};
    });
    jest.spyOn(ObluneClient, 'graphqlPrivate').mockReturnValue(request as never);
    const showToast = jest.fn();

    const { result } = renderAppHook(useProfileGlobalActions, { showToast });
    const target = { handle: '=lou', profileId: 9, chatChannelExternalId: CHANNEL };
    await act(async () => expect(await result.current.openBlockingAlert(target)).toBe(isDone));

    expect(request).toHaveBeenCalledTimes(isSure ? 1 : 0);
    expect(AppAtomStore.get(PendingLeaveChannelsMapAtom)).toEqual(isLeft ? { [CHANNEL]: true } : {});
    expect(showToast.mock.calls.map(([{ title }]) => title)).toEqual(toast);
  },
);
