/** Weapon appearance to the number of its effect; the others shine without one. */
export default { 5: 1, 6: 2, 7: 3, 8: 4 } as Record<string, number>
