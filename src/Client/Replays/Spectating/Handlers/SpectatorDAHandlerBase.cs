/*
 * Coroutines that show a turn start, a gained card, a played card, a skill and a cooldown to a
 * spectator. A concrete handler returns one of them from ExecuteDAInternal. The sequence plays its
 * animation, mostly on the acting player's card panel, and then ends the action through
 * FinishHandler.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// The base of the handlers of replays and watched battles, with the sequences that both use. Actions without such a handler keep the one of a
/// played battle.
/// </summary>
public abstract class SpectatorDAHandlerBase<T> : ClientDAHandlerBase<T> where T : DisplayActionBase
{
    private const float PauseBeforeGain = 0.2f;

    /// <summary>
    /// Found only while seat 0 of the battle is a SpectatedBattleInput that reports to a
    /// SpectatorPanel, so these handlers belong in spectated battles alone.
    /// </summary>
    protected SpectatorPanel Panel => SpectatorPanel.Of(displayController)!;

    protected IEnumerator ShowTurnStart(SomeoneTurnStartDA start)
    {
        var (battle, index) = (displayController, start.playerIndex);
        // Taken before the banner and handed to PerformTurnStart after it.
        var token = battle.ShowTurnOf(index);
        DisplayerHandler.Instance.SetPlayerHPBarLayer(index);
        battle.CreateStepNumbers();
        battle.PlayMusic();
        battle.RefreshInputs(EUIType.Hand | EUIType.Skill | EUIType.Dice | EUIType.Info | EUIType.StartTurn);
        var banner = Screens.ShowBar<ReplayTurnStartEffect>();
        banner.SetPlayer(battle, index);
        // The banner hides itself after its animation, which ends the wait; the turn start is
        // performed only then.
        yield return Wait.While(() => banner != null && banner.IsOpen);
        battle.PerformTurnStart(token);
        battle.RefreshTurnTime(battle.GetActionTime());
        battle.ResumeCountDown();
        FinishHandler(currentAction);
    }

    protected IEnumerator ShowGain(GainOneCardDA gain)
    {
        yield return Wait.Seconds(PauseBeforeGain);
        // A gain without a card skips the flight, but its sub-actions still run and the action
        // still finishes.
        if (gain.card is { } card) yield return Panel.CardsOf(gain.playerIndex).GainCard(card, displayController.FindCharacter(gain.playerIndex, this));
        // Finishing stands in the callback, so the action stays open until ExecuteAllSubDA calls
        // it.
        ExecuteAllSubDA(() =>
        {
            displayController.RefreshInputs(EUIType.Hand);
            FinishHandler(currentAction);
        });
    }

    protected IEnumerator ShowPlay(PlayCardDA play)
    {
        DisplayerHandler.Instance.PlayedCardId = play.playCard.cardBaseExcel?.OriginalId;
        displayController.RefreshInputs(EUIType.Info | EUIType.Hand);
        yield return Panel.CardsOf(play.playerIndex).UseCardAnimtion(play);
        var slot = PlayCardDAHandler.SlotOfEffect(play, displayController.runtimeModel);
        // With a slot, the callback of the card's showing finishes the action; without one,
        // FinishWithout gets null.
        FinishWithout(slot is null ? null : DisplayerHandler.Instance.ShowPlayedCard(slot, () => FinishHandler(currentAction)));
    }

    protected IEnumerator ShowSkill(UseActiveSkillDA use)
    {
        // Clears the id that an earlier ShowPlay may have left, as a skill is no played card.
        DisplayerHandler.Instance.PlayedCardId = null;
        yield return Panel.CardsOf(use.playerIndex).UseSkillAnimation(use);
        displayController.RefreshInputs(EUIType.Hand | EUIType.Skill);
        FinishHandler(currentAction);
    }

    protected IEnumerator ShowCooldown(SkillCooldownDA cooldown)
    {
        yield return Panel.CardsOf(cooldown.playerIndex).SkillCardReadyAnimation();
        FinishHandler(currentAction);
    }
}
