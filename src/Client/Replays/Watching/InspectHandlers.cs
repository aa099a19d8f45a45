/*
 * Ties five display actions to the shared sequences for watched battles. Each class fixes the
 * action type and returns the matching coroutine unchanged, so a change to a sequence belongs in
 * SpectatorDAHandlerBase and affects the replay family too. ClientInspectBattleController brings
 * these handlers in when its InitHandler passes ClientDAHandlerBase_Inspect<> to UseHandlers,
 * after the base handlers are set.
 */
using System.Collections;

namespace ZarnGame.Client;

// The actions that a watched battle shows like a replay; the sequences are in SpectatorDAHandlerBase.

public class SomeoneTurnStartDAHandler_Inspect : ClientDAHandlerBase_Inspect<SomeoneTurnStartDA>
{
    /// <summary>
    /// The controller is not passed on, because the sequences work on displayController.
    /// </summary>
    protected override IEnumerator ExecuteDAInternal(SomeoneTurnStartDA action, ClientBattleControllerBase controller) => ShowTurnStart(action);
}

public class GainOneCardDAHandler_Inspect : ClientDAHandlerBase_Inspect<GainOneCardDA>
{
    protected override IEnumerator ExecuteDAInternal(GainOneCardDA action, ClientBattleControllerBase controller) => ShowGain(action);
}

public class PlayCardDAHandler_Inspect : ClientDAHandlerBase_Inspect<PlayCardDA>
{
    protected override IEnumerator ExecuteDAInternal(PlayCardDA action, ClientBattleControllerBase controller) => ShowPlay(action);
}

public class UseActiveSkillDAHandler_Inspect : ClientDAHandlerBase_Inspect<UseActiveSkillDA>
{
    protected override IEnumerator ExecuteDAInternal(UseActiveSkillDA action, ClientBattleControllerBase controller) => ShowSkill(action);
}

public class SkillCooldownDAHandler_Inspect : ClientDAHandlerBase_Inspect<SkillCooldownDA>
{
    protected override IEnumerator ExecuteDAInternal(SkillCooldownDA action, ClientBattleControllerBase controller) => ShowCooldown(action);
}
