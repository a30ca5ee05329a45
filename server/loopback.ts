/** Where the servers listen: one that takes any account without a password is not for other machines. */
export const loopback = '127.0.0.1';
