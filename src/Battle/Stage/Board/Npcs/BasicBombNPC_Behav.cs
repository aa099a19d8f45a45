namespace ZarnGame.Battle;

/// <summary>A bomb gets more restless with every turn.</summary>
public class BasicBombNPC_Behav : NPCBehaviourBaseByType<BasicBombNPC>
{
    /// <summary>By the turns that are left.</summary>
    public enum BasicBombAnimationName
    {
        Alert = 1,
        Active = 2,
        Idle = 3,
    }

    public override void NotifyNPC_TurnStart(NPCNotifyDA da, Action? onFinishCallback)
    {
        base.NotifyNPC_TurnStart(da, onFinishCallback);
        Play($"{(BasicBombAnimationName)npcData.aliveTurns}");
    }
}
