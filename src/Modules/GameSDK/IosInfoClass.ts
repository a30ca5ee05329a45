/** What an iOS shell tells of the account and the device. */
export class IosInfoClass {
  userName = '';
  userUid = '';
  timestamp = '';
  signStr = '';
  targetServerId = '';
  verifyToken = '';
  comeFrom = '';
  userExt = '';
  ext_userinfo = '';

  getUDID: string | null = null;
  getDeviceName: string | null = null;
  getDeviceType: string | null = null;
}
