const two = (number: number) => String(number).padStart(2, '0');

/** 59 is "00:59", 3725 is "1:02:05". */
export function clockTime(seconds: number): string {
  const hours = Math.floor(seconds / 3600);
  return `${hours > 0 ? `${hours}:` : ''}${two(Math.floor(seconds / 60) % 60)}:${two(seconds % 60)}`;
}

/** What a screen reader announces during a countdown: each full minute, then half a minute and ten seconds. */
export function spokenTime(seconds: number): string {
  if (seconds === 30 || seconds === 10) return `${seconds} ثانیه مانده`;
  return seconds > 0 && seconds % 60 === 0 ? `${seconds / 60} دقیقه مانده` : '';
}
