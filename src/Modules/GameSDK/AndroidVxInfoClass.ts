/** What an Android shell tells of its package, the device and the account. Texts, empty until they come. */
export class AndroidVxInfoClass {
  /** The distribution channel of the package. */
  vxpid = '';
  vxpidraw = '';
  /** The edition of the game. */
  vxgid = '';
  vxptag = '';
  vxptagraw = '';
  qochannel = '';
  vxchannel = '';
  cid = '';
  deviceId = '';
  deviceName = '';
  deviceType = '';

  android_device = '';
  android_version = '';
  android_width = '';
  android_height = '';
  /** 1 Wi-Fi, 2 to 4 the generation of the mobile net. */
  android_net = '';

  userName = '';
  userUid = '';
  userExt = '';
}
