/*
 * Keeps dice and skill switched off until the battle waits for an action, then lets the panel
 * enter the own turn.
 */
namespace ZarnGame.Battle;

/// <summary>Before the first turn.</summary>
public class KestrandeStartState(BattleInputPanel1 panel) : KestrandeStateBase(panel)
{
    public override void OnStartState() => Panel.SwitchOffDiceAndSkill();

    public override void OnWaitingAction() => Panel.EnterOwnAction();
}

/// <summary>While others play.</summary>
public class KestrandeWaitingOtherPlayersState(BattleInputPanel1 panel) : KestrandeStartState(panel);
