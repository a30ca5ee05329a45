/*
 * Builds the host-specific part of the login request, one form for each way of logging in: local,
 * Weixin, publisher SDK, iOS and Android. Each form sets its own sdk_type and packs the device
 * into client_info, a text of nine fields parted by semicolons. The forms keep no state, and the
 * three that take SDK or device data also accept null, so a form comes out even when nothing was
 * told.
 */
import type { PhoneInfo, PublisherLogin } from '../../engine';
import { settings } from '../../settings';
import type { AndroidVxInfoClass } from '../GameSDK/AndroidVxInfoClass';
import type { IosInfoClass } from '../GameSDK/IosInfoClass';
import type { m_client_login_tos } from '../Net/Proto';

/** What a host fills in of the login request; the login manager adds the rest. */
export type LoginForm = Partial<m_client_login_tos>;

/** System, version, device, its type, resolution, carrier, network, type again, game; what is unknown is "null". */
const deviceText = (...parts: unknown[]) => parts.map(part => part ?? 'null').join(';');

/**
 * Fills two of the nine fields, version and device, so the semicolon inside it is a separator and
 * must stay.
 */
const service = 'Service;System Product Name';
const weixinText = `Weixin;${service};mobilePhone;720*1280;;WIFI;wap;0`;

const androidNets: Record<string, string> = { 1: 'WIFI', 2: '2G', 3: '3G', 4: '4G' };

export const localForm = (account: string): LoginForm => ({
  account,
  token: account,
  sdk_type: 1,
  is_release: false,
  client_info: `Windows;${service};PC;720*1280;;WIFI;pc;0`,
});

export const weixinForm = (code: string): LoginForm => ({
  account: code,
  token: code,
  sdk_type: 50,
  client_info: weixinText,
});

/** `user` is what the publisher's SDK told at its login, `device` what the platform tells of the phone. */
export const publisherForm = (user: PublisherLogin | null, device: PhoneInfo | null): LoginForm => ({
  account: textOf(user?.userInfo?.openid),
  name: textOf(user?.sessionID),
  token: textOf(user?.signRalo),
  time: user?.userInfo?.time ?? 0,
  sdk_type: 51,
  client_info: device
    ? deviceText(
        `${device.system ?? 'null'} ${device.platform ?? 'null'}`,
        device.version,
        device.brand,
        device.model,
        `${device.screenWidth ?? 'null'}*${device.screenHeight ?? 'null'}`,
        '',
        'Net',
        'wap',
        0,
      )
    : weixinText,
});

export const iosForm = (info: IosInfoClass | null): LoginForm => ({
  account: textOf(info?.userUid),
  name: textOf(info?.userUid),
  token: textOf(info?.verifyToken),
  ext: textOf(info?.userExt),
  agent_id: 3,
  sdk_type: 40,
  client_info: deviceText('Ios', null, info?.getDeviceName, info?.getDeviceType, null, '', 'Nan', 'ios', 0),
});

/**
 * The user id serves as account, name and token alike. A `vxgid` without an entry in
 * `settings.agents` gets agent 1.
 */
export function androidForm(info: AndroidVxInfoClass | null): LoginForm {
  const uid = textOf(info?.userUid);
  const agent_id = settings.agents[info?.vxgid ?? ''] ?? 1;
  // `log_agent_id` takes the first non-empty of `vxpidraw` and `vxpid`. If that is no number, or
  // 0, it falls back to `agent_id`: "12" gives 12, while "abc" gives NaN and so the agent.
  return {
    account: uid,
    name: uid,
    token: uid,
    ext: textOf(info?.userExt),
    agent_id,
    log_agent_id: Number(info?.vxpidraw || info?.vxpid) || agent_id,
    sdk_type: 1,
    device_id: textOf(info?.deviceId),
    client_info: deviceText(
      'Android',
      info?.android_version,
      info?.android_device,
      'Android',
      `${info?.android_width}*${info?.android_height}`,
      '',
      androidNets[info?.android_net ?? ''] ?? 'Nan',
      'android',
      info?.vxgid,
    ),
  };
}

/**
 * Null and undefined become an empty text, but 0 stays "0". The forms above may use it because
 * they run only after the module has loaded.
 */
const textOf = (value: unknown) => String(value ?? '');
