namespace ZarnGame;

public class PossessGodAngel : PossessGodGood;
