/*
 * Takes its behaviour from PossessClockBombBase; PossessFatigueBomb inherits whatever is added
 * here.
 */
namespace ZarnGame.Client;

public class PossessBombTime : PossessClockBombBase;
