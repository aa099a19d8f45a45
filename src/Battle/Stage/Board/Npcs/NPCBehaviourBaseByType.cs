namespace ZarnGame.Battle;

/// <summary>The view of one class of NPCs.</summary>
public class NPCBehaviourBaseByType<T> : NPCBehaviourBase where T : NPCBase
{
    /// <summary>The NPC's state at the last turn start.</summary>
    public T npcData { get; private set; } = null!;

    public override void SetData(NPCBase npc)
    {
        npcData = npc switch
        {
            T known => known,
            null => throw new DAExecuteExcetion(null, "NPCBehaviourBaseByType npc is null"),
            _ => throw new DAExecuteExcetion(null, $"NPCBehaviourBaseByType npc is not type={typeof(T).Name}"),
        };
    }

    public override void NotifyNPC_TurnStart(NPCNotifyDA da, Action? onFinishCallback) => SetData(da.npcData);
}
