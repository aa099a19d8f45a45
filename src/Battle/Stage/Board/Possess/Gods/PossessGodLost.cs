namespace ZarnGame;

public class PossessGodLost : PossessGodGood;
