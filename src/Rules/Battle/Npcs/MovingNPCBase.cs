namespace ZarnGame;

/// <summary>An NPC that walks; only such ones may stand on a portal.</summary>
public abstract class MovingNPCBase : NPCBase
{
    public EDirection currentDirection;
}
