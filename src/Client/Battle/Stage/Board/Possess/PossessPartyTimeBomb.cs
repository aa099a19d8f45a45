/*
 * Takes its behaviour straight from PossessClockBombBase, independently of PossessBombTime.
 */
namespace ZarnGame.Client;

public class PossessPartyTimeBomb : PossessClockBombBase;
