namespace ZarnGame;

public class GodDemonV2NPC(AbstractZarnCardBase card, int aliveTurns, int priorityIndex)
    : GodNPCBase(EGodType.Demon, card, aliveTurns, priorityIndex);
