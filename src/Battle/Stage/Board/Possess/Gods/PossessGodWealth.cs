namespace ZarnGame;

public class PossessGodWealth : PossessGodGood;
