namespace ZarnGame;

public class PossessGodValkyrie : PossessGodGood;
