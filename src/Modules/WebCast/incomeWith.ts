/** An income with the bonus, a fraction, on top. The server reckons by it too, so that it pays what the room shows. */
export const incomeWith = (amount: number, bonus: number) =>
  Math.floor((amount * Math.round(10000 * (1 + bonus))) / 10000);
