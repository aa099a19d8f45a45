/*
 * Starts all sub-actions of an action in one loop and reports the action once every part has
 * reported. The derived classes only bind an action class, which is enough for HandlerCatalog to
 * register them.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>Shows all parts of an action at the same time, and nothing of its own.</summary>
public abstract class PartsTogether<T> : ClientDAHandlerBase<T> where T : DisplayActionBase
{
    protected override IEnumerator ExecuteDAInternal(T action, ClientBattleControllerBase controller)
    {
        // The number of parts is fixed before the first one starts, so a part that finishes
        // immediately can't end the action early: with three parts, only the third report does.
        ExecuteAllSubDA(() => FinishHandler(action));
        yield break;
    }
}

public class MissileSlot_GroupDAHandler : PartsTogether<MissileSlot_GroupDA>;

public class IgniteBomb_MainGroupDAHandler : PartsTogether<IgniteBomb_MainGroupDA>;

public class GravityBomb_IgniteNPCGroupDAHandler : PartsTogether<GravityBomb_IgniteNPCGroupDA>;

public class CreateNPC_GroupDAHandler : PartsTogether<CreateNPC_GroupDA>;

public class WolfpackGroupDAHandler : PartsTogether<WolfpackGroupDA>;

public class DestinyDice_GroupDAHandler : PartsTogether<DestinyDice_GroupDA>;

public class PlayerDeathDAHandler : PartsTogether<PlayerDeathDA>;

public class ChangePositionGroupDAHandler : PartsTogether<ChangePositionGroupDA>;
