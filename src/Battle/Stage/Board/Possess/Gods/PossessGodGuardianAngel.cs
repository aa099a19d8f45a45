namespace ZarnGame;

public class PossessGodGuardianAngel : PossessGodGood;
