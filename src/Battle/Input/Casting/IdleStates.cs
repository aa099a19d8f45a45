/*
 * Sets hand, dice and skill for the times when no card is being aimed. BattleBottomArea runs
 * OnStart when it enters a state, but not when that state is already the current one. Each OnStart
 * sets the general visibility first and refines it afterwards.
 */
namespace ZarnGame.Battle;

/// <summary>The battle is being built.</summary>
public class BattleBState_StartGame : BattleBStateBase
{
    public override void OnStart()
    {
        bottomArea.ControllAllVisible(false);
        // The call above hides the hand together with the skill, so the hand has to be shown again
        // after it.
        Panel.handPanelV3.SetShowHide(true);
        EndAiming();
        bottomArea.diceArea.SetDiceArea_StartGame();
        bottomArea.activeSkill.SetSkillCard(true);
        bottomArea.diceArea.SetDiceValue(-1);
    }
}

/// <summary>The own turn: cards and dice wait for the player.</summary>
public class BattleBState_PlayerIdle : BattleBStateBase
{
    public override void OnStart()
    {
        bottomArea.ControllAllVisible(true);
        EndAiming();
        Panel.RefreshUI(EUIType.Dice);
        bottomArea.activeSkill.SetSkillCard(true);
        Panel.inactiveCard(Panel.currentUsingCard);
    }
}

/// <summary>The own time is up.</summary>
public class BattleBState_PlayerBlock : BattleBStateBase
{
    /// <summary>
    /// BattleBState_EnemyIdle inherits this unchanged, so a change here also alters the turns of
    /// other players.
    /// </summary>
    public override void OnStart()
    {
        bottomArea.ControllAllVisible(true);
        EndAiming();
        bottomArea.diceArea.SetDiceArea_EnemyIdle();
        bottomArea.activeSkill.SetSkillCard(false);
        Panel.inactiveCard(Panel.currentUsingCard);
    }
}

/// <summary>Another player's turn.</summary>
public class BattleBState_EnemyIdle : BattleBState_PlayerBlock;

public class BattleBState_GameOver : BattleBStateBase
{
    public override void OnStart()
    {
        bottomArea.ControllAllVisible(true);
        EndAiming();
        bottomArea.diceArea.SetDiceArea_EnemyIdle();
        bottomArea.activeSkill.SetSkillCard(false);
        bottomArea.activeSkill.HideCard();
        Panel.handPanelV3.activeSkillCard.Object.Active = false;
        // Has to follow ControllAllVisible(true), which shows the hand again.
        Panel.handPanelV3.SetShowHide(false);
    }
}
