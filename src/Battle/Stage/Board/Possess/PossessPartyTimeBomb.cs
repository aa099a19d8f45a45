namespace ZarnGame;

public class PossessPartyTimeBomb : PossessClockBombBase;
