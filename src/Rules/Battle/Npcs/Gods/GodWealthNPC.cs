namespace ZarnGame;

public class GodWealthNPC(AbstractZarnCardBase card, int aliveTurns, int priorityIndex)
    : GodNPCBase(EGodType.Wealth, card, aliveTurns, priorityIndex);
