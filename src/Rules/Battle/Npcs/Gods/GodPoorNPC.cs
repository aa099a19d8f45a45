namespace ZarnGame;

public class GodPoorNPC(AbstractZarnCardBase card, int aliveTurns, int priorityIndex)
    : GodNPCBase(EGodType.Poor, card, aliveTurns, priorityIndex);
