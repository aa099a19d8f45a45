/*
 * Picks the cannon's animation from the kind of notice and the turns left, and leaves it to the
 * trigger object to report the end of a shot.
 */
namespace ZarnGame.Battle;

/// <summary>A cannon that fires when its turns are over.</summary>
public class BombThrowerNPC_Behav : NPCBehaviourBaseByType<BombThrowerNPC>
{
    /// <summary>Reports the shot's end.</summary>
    [Engine.Part] public ObjectEffectWithTrigger trigger = null!;

    public enum BombThrowerAnimationName
    {
        Alert = 1,
        Active = 2,
        Idle = 3,
        Fire = 4,
    }

    public override void SetData(NPCBase npc)
    {
        base.SetData(npc);
        Play($"{GetAnimEnum(ENPCNotifyType.TurnStart, npc.aliveTurns)}");
    }

    public override void NotifyNPC_Special(NPCNotifyDA da, Action? onFinishCallback)
    {
        // Set before the animation starts, so that the shot's end finds its callback.
        trigger.OnFinishDelegate = onFinishCallback;
        Play($"{GetAnimEnum(da.notifyType, npcData.aliveTurns)}");
    }

    /// <summary>
    /// The order of the cases matters: Special with 1 turn left gives Fire, while TurnStart with 1
    /// gives Alert. Counts other than 1 and 2, such as 0 or 5, give Idle.
    /// </summary>
    public static BombThrowerAnimationName GetAnimEnum(ENPCNotifyType notifyType, int aliveTurns) => (notifyType, aliveTurns) switch
    {
        (ENPCNotifyType.Special, _) => BombThrowerAnimationName.Fire,
        (_, 1) => BombThrowerAnimationName.Alert,
        (_, 2) => BombThrowerAnimationName.Active,
        _ => BombThrowerAnimationName.Idle,
    };
}
