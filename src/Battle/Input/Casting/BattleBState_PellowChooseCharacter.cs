/*
 * Offers the battle's players in a popup and turns the answer into the target of the cast. OnStart
 * works out an error for each player who can't be chosen and gives the popup two callbacks. Both
 * lead to OnPlayerSelectionCallback, which lets the popup close and then either fills the shared
 * input and goes on, or goes back.
 */
using System.Numerics;

namespace ZarnGame.Battle;

using static BattlePlayerSelectOption;

/// <summary>Chooses the target from a list of all players. No card lists this step; they use <see cref="BattleBState_ChooseCharacterOverHead"/>.</summary>
public class BattleBState_PellowChooseCharacter : BattleBState_SkillBase
{
    public override void OnStart()
    {
        base.OnStart();
        bottomArea.ControllAllVisible(false);
        if (OverlapUIManager.Instance.PopupDirectly<PlayerSelectPanelGai>(battleUseBlackPanel: true) is not { } popup) return;
        var players = Battle.runtimeModel.players;
        // A player missing from this map can be chosen. The slot is checked before ErrorOf, which
        // aims at the player's place. OutOfRange and NoEffect keep their code, while others such
        // as IsDeath become NotValid.
        var errors = players.Select(player => (player.playerIndex, Error: player.currentSlot is null ? ErrorCode.NotValid : ErrorOf(player)))
            .Where(static entry => entry.Error != ErrorCode.None)
            .ToDictionary(
                static entry => entry.playerIndex,
                static entry => entry.Error is ErrorCode.OutOfRange or ErrorCode.NoEffect ? entry.Error : ErrorCode.NotValid);
        // Shared by both callbacks, so that a -1 reported after an answer doesn't lead back as
        // well.
        var isAnswered = false;
        popup.SetData(
            players, Panel.Executor.ownPlayer, DescribeCard(),
            index =>
            {
                isAnswered = true;
                OnPlayerSelectionCallback(index);
            },
            index =>
            {
                KeepForLesson(index);
                if (index < 0 && !isAnswered) OnPlayerSelectionCallback(-1);
            },
            errors, GetTwoStepMode(), null);
    }

    /// <param name="index">-1 for no player.</param>
    public void OnPlayerSelectionCallback(int index) => CloseThen<PlayerSelectPanelGai>(() =>
    {
        if (Battle.runtimeModel.getPlayer(index) is not { currentSlot: not null } target)
        {
            GoBackUnlessLesson();
            return;
        }
        // Slot and index must be set before the next step is asked for: on the last step the input
        // is judged for a doubt first.
        CardInput.targetSlot = target.Place;
        CardInput.targetPlayerIndex = index;
        OnClick_Skill_NextStep();
    });
}
