/*
 * Gives walking NPCs empty hooks for setting off and standing still, and turns a direction into
 * front or back and mirrored or not.
 */
namespace ZarnGame.Battle;

/// <summary>The view of an NPC that walks.</summary>
public class MovingNPCBehaviourBase<T> : NPCBehaviourBaseByType<T> where T : MovingNPCBase
{
    public virtual void StartMoving(EDirection direction) { }

    public virtual void Idle(EDirection direction) { }

    public static bool GetIsFront(EDirection direction) => direction.IsSeenFromFront();

    public static bool GetNeededToFlip(EDirection direction) => direction.IsSeenMirrored();
}
