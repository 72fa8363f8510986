export type PermissionName = 'notifications' | 'mediaLibrary' | 'contacts' | 'photos' | 'camera' | 'location';

export type PermissionStatus = 'granted' | 'denied' | 'undetermined';

export interface PermissionState {
  status: PermissionStatus;
  /** Whether the system would still show its dialog; if not, only its settings help. */
  canAskAgain: boolean;
}

export interface Permissions {
  /** Never asks the person. */
  status(name: PermissionName): Promise<PermissionState>;
  request(name: PermissionName): Promise<PermissionState>;
}
