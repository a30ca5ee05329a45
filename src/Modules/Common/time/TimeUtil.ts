import { clock } from '../../../engine';
import { Global } from '../Global';

const minute = 60;
const hour = 3600;
const day = 86_400;

const units: [seconds: number, name: string][] = [
  [day, '天'],
  [hour, '小时'],
  [minute, '分钟'],
  [1, '秒'],
];

/** Times as all screens write them. Durations and server times are in seconds; dates are those of the device. */
export class TimeUtil {
  /** "59:59", "01:00:00"; with another type "00:59:59". */
  static toTime(second: number, type = 1): string {
    const text = TimeUtil.GetLeftHMS(second);
    return second < hour && type === 1 ? text.slice(3) : text;
  }

  static toDDHHMM(second: number): string {
    const { days, hours, minutes } = split(second);
    return `${days ? `${days}天` : ''}${hours}小时${minutes}分`;
  }

  static toHHMMTime(second: number): string {
    const { days, hours, minutes } = split(second);
    return `${TimeUtil.addZero(days * 24 + hours)}小时${TimeUtil.addZero(minutes)}分钟`;
  }

  static GetLeftDayHMS(leftTime: number, hmsSep = ':', daySep = ':'): string {
    const { days, hours, minutes, seconds } = split(leftTime);
    return days + daySep + [hours, minutes, seconds].map(TimeUtil.addZero).join(hmsSep);
  }

  static GetLeftHMS(leftTime: number, hmsSep = ':'): string {
    const { days, hours, minutes, seconds } = split(leftTime);
    return [days * 24 + hours, minutes, seconds].map(TimeUtil.addZero).join(hmsSep);
  }

  /** The largest unit alone: "3天", "59分钟". */
  static formatTime1(second: number): string {
    const [size, name] = units.find(([size]) => second >= size) ?? units[3];
    return Math.floor(second / size) + name;
  }

  static addZero(num: number): string {
    return String(num).padStart(2, '0');
  }

  /** How long ago: "刚刚", "5小时前", "2天前", and from three days on the date. */
  static toMailTime(time: number): string {
    const age = Global.GetServerTime() - time;
    if (age < hour) return '刚刚';
    if (age < 3 * day) return `${TimeUtil.formatTime1(age)}前`;
    const date = new Date(time * 1000);
    return `${date.getFullYear()}/${date.getMonth() + 1}/${date.getDate()}`;
  }

  static toOffLineTime(time: number): string {
    const age = Global.GetServerTime() - time;
    return age < minute ? '刚刚' : TimeUtil.formatTime1(age);
  }

  /** From milliseconds. */
  static toYearMonthDayFormat(time: number, sep = '-'): string {
    const date = new Date(time);
    return [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(TimeUtil.addZero).join(sep);
  }

  /** From milliseconds. */
  static toHMSFormat(time: number, sep = ':'): string {
    const date = new Date(time);
    return [date.getHours(), date.getMinutes(), date.getSeconds()].map(TimeUtil.addZero).join(sep);
  }

  /** Since midnight; without a date that of the server. */
  static getSeconds(d = Global.GetServerDate()): number {
    return d.getHours() * hour + d.getMinutes() * minute + d.getSeconds();
  }

  /** Whether it is the same day at the server. In milliseconds. */
  static isSameDay(time1: number, time2: number): boolean {
    return Global.GetServerDate(time1 / 1000).toDateString() === Global.GetServerDate(time2 / 1000).toDateString();
  }

  /** 1 on the day of the first time, by the server's calendar. */
  static getDayCount(time1: number, time2: number): number {
    // Rounded, as a day on which the clocks change has 23 or 25 hours.
    return Math.round((midnight(time2) - midnight(time1)) / 1000 / day) + 1;
  }

  /** When it is next that day of the week (0 or 7: Sunday) and time, on the frame clock. */
  static WeekToFrameTime(weekDay: number, h: number, m: number, s: number): number {
    const now = new Date(clock.now);
    now.setMilliseconds(0);
    const ahead = (weekDay || 7) - (now.getDay() || 7);
    const next = new Date(now);
    next.setDate(now.getDate() + ahead);
    next.setHours(h, m, s);
    if (next < now) next.setDate(next.getDate() + 7);
    return clock.now + next.getTime() - now.getTime();
  }
}

function split(second: number) {
  const whole = Math.max(0, Math.floor(second));
  return {
    days: Math.floor(whole / day),
    hours: Math.floor(whole / hour) % 24,
    minutes: Math.floor(whole / minute) % 60,
    seconds: whole % 60,
  };
}

const midnight = (time: number) => Global.GetServerDate(time).setHours(0, 0, 0, 0);
