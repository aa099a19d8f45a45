/*
 * Shows a gained card in one of two ways. With an input panel and animation wanted, the panel
 * plays the card's way and gets ShowParts as its callback; otherwise the hand is refreshed
 * directly and ShowParts is called here. Both ways end in the sub-actions, whose end finishes the
 * action.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A card comes into somebody's hand or on their pile.</summary>
public class GainOneCardDAHandler : ClientDAHandlerBase<GainOneCardDA>
{
    private const float Pause = 0.2f;

    protected override IEnumerator ExecuteDAInternal(GainOneCardDA action, ClientBattleControllerBase controller)
    {
        if (!action.closeAnimation)
        {
            yield return Wait.Seconds(Pause);
            var character = controller.FindCharacter(action.playerIndex, this);
            if (!controller.IsSelf(action.playerIndex))
            {
                var head = character.headPos.Position;
                DisplayerHandler.Instance.ShowAnimOnCharacterHead("GetCardEffect", head);
                DisplayerHandler.Instance.SetEffect(TriggerEvent.GetFromSquare, head);
            }
            if (controller.GetInputPanel() is { } panel)
            {
                // Without a giver the receiver's own token is passed in its place.
                panel.GainCardAnimation(action, GiverOf(action, controller) is { } giver ? giver : character, action.cardGetType, ShowParts);
                // The panel's callback does the rest; going on here would run the sub-actions
                // twice.
                yield break;
            }
        }
        else yield return null;
        controller.RefreshInputs(EUIType.Hand);
        ShowParts();
    }

    /// <summary>Some heroes take the card from another player.</summary>
    private static BattleCharacter? GiverOf(GainOneCardDA action, ClientBattleControllerBase controller) =>
        action.cardGetType is ECardGetType.DicewrightActiveSkill or ECardGetType.Pipkin_Mafia_PassiveSkill ? controller.GetCharacter(action.targetIndex) : null;

    private void ShowParts() => ExecuteAllSubDA(() => FinishHandler(currentAction));
}
