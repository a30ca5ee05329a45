import { settings } from '../../../settings';

/** What a report tells of the player and the device, in the order in which it is posted. */
const told = [
  'server_id',
  'uid',
  'did',
  'device',
  'device_name',
  'game_version',
  'os',
  'os_version',
  'Mno',
  'Nm',
  'channel',
  'geo',
] as const;

/** A report of trouble, as the collecting server reads it. */
export class ApmUtil {
  server_id = 0;
  uid = '0';
  did = '';
  device = 'web';
  device_name = '';
  game_version = '';
  os = '';
  os_version = '';
  Mno = '';
  Nm = '';
  channel = '';
  geo = '';
  log_time = 0;
  code = 0;
  code_msg = '';
  readonly apiUrl = settings.reportAddress;

  getPostParams(): string {
    return told.map(name => `${name}=${this[name]}`).join('&');
  }

  /** The server wants the values as they are, and two "&" before the last ones. */
  GetPostUrl(code: number, text: string): string {
    this.code = code;
    this.code_msg = text;
    return `${this.getPostParams()}&log_time=${this.log_time}&&code=${code}&&code_msg=${text}`;
  }
}
