/*
 * Ties each action type here, through the type argument of ClientDAHandlerBase_Replay, to one
 * inherited Show sequence. ClientReplayBattleController.InitHandler passes that open generic base
 * to UseHandlers, which is why these classes share it.
 */
using System.Collections;

namespace ZarnGame.Client;

// The actions that a replay shows like a watched battle; the sequences are in SpectatorDAHandlerBase.

public class SomeoneTurnStartDAHandler_Replay : ClientDAHandlerBase_Replay<SomeoneTurnStartDA>
{
    /// <summary>
    /// Returns the inherited sequence's enumerator as it is, so nothing here runs after its last
    /// step; unlike the handlers with their own steps, this one doesn't call FinishHandler.
    /// </summary>
    protected override IEnumerator ExecuteDAInternal(SomeoneTurnStartDA action, ClientBattleControllerBase controller) => ShowTurnStart(action);
}

public class GainOneCardDAHandler_Replay : ClientDAHandlerBase_Replay<GainOneCardDA>
{
    protected override IEnumerator ExecuteDAInternal(GainOneCardDA action, ClientBattleControllerBase controller) => ShowGain(action);
}

public class PlayCardDAHandler_Replay : ClientDAHandlerBase_Replay<PlayCardDA>
{
    protected override IEnumerator ExecuteDAInternal(PlayCardDA action, ClientBattleControllerBase controller) => ShowPlay(action);
}

public class UseActiveSkillDAHandler_Replay : ClientDAHandlerBase_Replay<UseActiveSkillDA>
{
    protected override IEnumerator ExecuteDAInternal(UseActiveSkillDA action, ClientBattleControllerBase controller) => ShowSkill(action);
}

public class SkillCooldownDAHandler_Replay : ClientDAHandlerBase_Replay<SkillCooldownDA>
{
    protected override IEnumerator ExecuteDAInternal(SkillCooldownDA action, ClientBattleControllerBase controller) => ShowCooldown(action);
}
