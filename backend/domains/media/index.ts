import { accountOf } from '../../core/acting';
import type { Domain } from '../../core/domain';
import { signUpload, uploadRoutes } from './uploads';

export const mediaDomain: Domain = {
  name: 'media',
  resolvers: {
    Mutation: {
      userPreSignedAsset: (_, { input: { contentType, type } }, context) => {
        accountOf(context);
        return signUpload(context.world, contentType, type.toLowerCase());
      },
    },
  },
  routes: uploadRoutes,
};
