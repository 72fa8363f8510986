import type { PushMessage } from '#/platform/push';

const operations = { firebaseMessageNavigate: async (_message: PushMessage) => {} };

export const useNavigateFirebaseMessages = () => operations;
