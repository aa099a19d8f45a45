/*
 * Plays the sub-actions of composite actions strictly in order: the first is started here, each
 * report starts the next, and the last one reports the action itself. The derived classes are
 * empty because they only bind an action class to this behaviour; HandlerCatalog finds them by
 * reflection and skips the abstract base.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>Shows the parts of an action one after the other, and nothing of its own.</summary>
public abstract class PartsInOrder<T> : ClientDAHandlerBase<T> where T : DisplayActionBase
{
    protected override IEnumerator ExecuteDAInternal(T action, ClientBattleControllerBase controller)
    {
        // With three parts, subCount goes 1, 2, 3 and the third report calls FinishHandler. An
        // action without parts is reported at once.
        SequentiallyExecuteAllSubDA(() => FinishHandler(action));
        // The routine ends while parts may still be running. That is harmless to the order, since
        // only a failed routine reports by itself.
        yield break;
    }
}

public class MissileSlot_SinglePlayer_GroupDAHandler : PartsInOrder<MissileSlot_SinglePlayer_GroupDA>;

public class WonderMissile_SinglePlayer_GroupDAHandler : PartsInOrder<WonderMissile_SinglePlayer_GroupDA>;

public class IgniteBomb_SubGroupDAHandler : PartsInOrder<IgniteBomb_SubGroupDA>;

public class GravityBombExplodeDAHandler : PartsInOrder<GravityBombExplodeDA>;

public class CreateNPC_Single_GroupDAHandler : PartsInOrder<CreateNPC_Single_GroupDA>;

public class Poison_GroupDAHandler : PartsInOrder<Poison_GroupDA>;

public class SingleWolfGroupDAHandler : PartsInOrder<SingleWolfGroupDA>;

public class BombThrowerCreateBombDAHandler : PartsInOrder<BombThrowerCreateBombDA>;

public class SecurityRobotMoveDAHandler : PartsInOrder<SecurityRobotMoveDA>;

public class DestinyDice_Single_GroupDAHandler : PartsInOrder<DestinyDice_Single_GroupDA>;

public class RobOneCardFromTargetSlotDeckTopDAHandler : PartsInOrder<RobOneCardFromTargetSlotDeckTopDA>;
