/*
 * Adds only a type of its own to WoundDemonNPCBase; both constructors pass their arguments on
 * unchanged.
 */
namespace ZarnGame;

public class GodDemonV3NPC : WoundDemonNPCBase
{
    public GodDemonV3NPC(int cardId, int cardLevel) : base(cardId, cardLevel) { }

    public GodDemonV3NPC(AbstractZarnCardBase card, int aliveTurns, int priorityIndex) : base(card, aliveTurns, priorityIndex) { }
}
