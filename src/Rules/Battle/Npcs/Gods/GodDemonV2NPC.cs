/*
 * Adds only a type of its own to WoundDemonNPCBase; both constructors pass their arguments on
 * unchanged.
 */
namespace ZarnGame;

public class GodDemonV2NPC : WoundDemonNPCBase
{
    public GodDemonV2NPC(int cardId, int cardLevel) : base(cardId, cardLevel) { }

    public GodDemonV2NPC(AbstractZarnCardBase card, int aliveTurns, int priorityIndex) : base(card, aliveTurns, priorityIndex) { }
}
