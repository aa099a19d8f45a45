namespace ZarnGame;

public class GodWealthCard : AbstractZarnCardBase;
