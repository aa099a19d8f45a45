/*
 * Refreshes the dice and info displays and, if the setting allows it and the player has a
 * character, brings the badge up to date. A missing badge is created first and Show runs as its
 * callback; an existing one is refreshed at once. Each path ends in FinishHandler.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A card has fixed what a player throws next: a badge over their token shows it, and for how many turns.</summary>
public class ApplyDiceBuffDAHandler : ClientDAHandlerBase<ApplyDiceBuffDA>
{
    private const string Badge = "DiceStep";
    private const int BadgeId = 99;

    protected override IEnumerator ExecuteDAInternal(ApplyDiceBuffDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        controller.RefreshInputs(EUIType.Dice | EUIType.Info);
        if (GameDefinitions.Instance.SHOW_POSSESS_DICESTEP && controller.GetCharacter(action.playerIndex) is { } character)
        {
            if (character.diceStep == null) DisplayerHandler.Instance.ShowPossessNoAnimObj(Badge, character, BadgeId, null, () => Show(character));
            else Show(character);
        }
        else FinishHandler(action);
    }

    /// <summary>
    /// Finishes the action even if there is still no badge, because the battle would otherwise wait
    /// for it. It relies on currentAction still being the action that led here.
    /// </summary>
    private void Show(BattleCharacter character)
    {
        if (character.diceStep is { } badge)
        {
            badge.SetTurnNumberDirection(character is RigBattleCharacter { rigBillboard.isFlip: true });
            badge.Refresh(character.playerBaseData);
        }
        FinishHandler(currentAction);
    }
}
