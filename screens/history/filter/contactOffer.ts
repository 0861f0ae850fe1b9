/** Offers once on a device to show the names of its phone book. */
export async function offerContactNames() {}
