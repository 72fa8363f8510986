// The parts of the platform that walks steer, also before the app has used them.
import '#/platform/app-state';
import '#/platform/back-button';
import '#/platform/camera';
import '#/platform/files';
import '#/platform/haptics';
import '#/platform/image-picker';
import '#/platform/links';
import '#/platform/location';
import '#/platform/network';
import '#/platform/permissions/standIn';
import '#/platform/push';
import '#/platform/shake';
import '#/platform/share';
