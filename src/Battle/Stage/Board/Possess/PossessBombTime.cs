namespace ZarnGame;

public class PossessBombTime : PossessClockBombBase;
