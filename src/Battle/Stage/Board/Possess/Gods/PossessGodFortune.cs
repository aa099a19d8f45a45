namespace ZarnGame;

public class PossessGodFortune : PossessGodGood;
